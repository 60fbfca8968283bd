#!/bin/sh
# A new weapon passes its check at once, but not without its Russian names. If its walk-through fails, the clips stay as they were.
# newweapon.sh WORKSHOP SOURCES
set -ex
project=$(mktemp -d)
trap 'rm -rf "$project"' EXIT
mkdir -p "$project/build" "$project/models/smg"
cd "$project"
cp "$1" build && ln -s "$(dirname "$1")/lib" build && ln -s .. build/share
ln -s "$2/hand" . && ln -s "$2/models/common" models
cp -r "$2/resources" .
echo 'mygun smg 999  3 2 1  3 2 1  3 2 1  100' >>resources/models.txt

build/workshop new mygun
build/workshop check mygun
sed -i '/^lid = /d' resources/partNames.txt
build/workshop check mygun | grep 'lid has no Russian name'

cd models/smg/mygun
cp -r clips good
sed -i 's/^ *take tray/draw tray down/' mygun.walk
if "$project/build/workshop" record mygun; then exit 1; fi
diff -r good clips
