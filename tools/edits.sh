#!/usr/bin/env bash
# Measures how long somebody waits for a picture of the game after a small change: nothing, a layout, a sprite, a line of the game's code, one of an example.
# The aims are 2 s for a layout, 10 s for a sprite and 15 s for code. Each change is taken back.
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."
picture=$(mktemp --suffix .png)
show() { ./play --open Gallery/Buttons --after 0 --picture "$picture" >/dev/null 2>&1; }

# measure WHAT FILE SED-COMMAND
measure() {
    local copy
    copy=$(mktemp)
    cp "$2" "$copy"
    trap 'cp "$copy" "$2"' EXIT
    sed -i "$3" "$2"
    cmp -s "$copy" "$2" && { echo "$1: the change does not fit $2 any more"; exit 1; }
    local start=$EPOCHREALTIME
    show
    awk -v what="$1" -v s="$start" -v e="$EPOCHREALTIME" 'BEGIN { printf "%-8s %5.1f s\n", what, e - s }'
    cp "$copy" "$2"
    trap - EXIT
}

show
start=$EPOCHREALTIME
show
awk -v s="$start" -v e="$EPOCHREALTIME" 'BEGIN { printf "%-8s %5.1f s\n", "nothing", e - s }'
measure layout content/Layouts/Gallery/Buttons.xml 's/At rest/Resting/'
measure sprite src/ContentBuilder/Atlases/ProfileSprites.cs 's/"user_title_{plate.Name}", 256, 60/"user_title_{plate.Name}", 256, 62/'
measure code src/Game/Shell/ContentPackage.cs 's/The content package is missing/The package is missing/'
measure example src/Showings/Showing.cs 's/There is no {name}\./There is no such thing as {name}./'
rm "$picture"
show || true
