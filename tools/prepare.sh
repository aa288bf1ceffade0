# Sourced by ./play, ./test and ./bench: brings what the machine lacks, then builds code and content, but only after a change.
# Many start a script with "sh", which on Debian does not know what follows.
[ -n "${BASH_VERSION-}" ] || exec bash "$0" "$@"
set -euo pipefail
cd -P "$(dirname "${BASH_SOURCE[0]}")/.."
# Where Microsoft's own script puts the SDK.
type -P dotnet >/dev/null || export PATH=$PATH:~/.dotnet
# Without the last one dotnet needs ICU, which a bare system lacks.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# The user of a container often has no home, where dotnet would keep its packages. Where not even HOME is set it fetches none.
export HOME=~
[ -w ~ ] || [ -w ~/.dotnet ] || export DOTNET_CLI_HOME="${DOTNET_CLI_HOME:-$PWD/build}"
# The build tools take any variable for a property of the projects. Some containers set these two, and no such version or folder can be built.
unset VERSION PLATFORM

# ffmpeg brings the library for sound, whose own package has another name in newer releases. The plugin brings libdecor and draws the
# window's frame where the desktop leaves that to programs.
packages=(ca-certificates fonts-noto-cjk fonts-noto-cjk-extra fonts-noto-color-emoji libfontconfig1 ffmpeg libdecor-0-plugin-1-cairo
    libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0 libpulse0)

settings=(Directory.Build.props Directory.Build.targets Directory.Packages.props global.json)
engine=(src/QvApiModels src/QvCore src/QvEngine src/QvMetaTable src/QvValues src/QvAnalyzers)
game=("${engine[@]}" src/App src/Game src/LocalServer src/QvClient src/Showings)
painters=("${engine[@]}" src/ContentBuilder)

# The content's builder renews its last line, which may still stand there.
say() {
    [ ! -t 2 ] || printf '\r\e[K' >&2
    printf '%s\n' "$*" >&2
}

fail() {
    say "$@"
    exit 1
}

# --- Whether there is anything to build

# is_ready FOLDER: whether the game can start from there as it is. That needs no lock and no right to write here.
is_ready() {
    [ -e "$1/App.dll" ] && [ -e build/package ] && [ "$(all_sources)" = "$(cat build/ready.stamp 2>/dev/null)" ] || return 1
    [ "$1" != build/game ] || ! is_copy_due
}

# Names, sizes and dates of all that the game is made from, as one number. Where the folder lies and whom it belongs to does not matter.
# A copy lists its files in another order, and its dates may have lost their parts of a second.
all_sources() { find "${settings[@]}" src content \( -name bin -o -name obj \) -prune -o -type f -printf '%p %s %.10T@\n' | LC_ALL=C sort | cksum; }

is_copy_due() { [ build/game.stamp -nt build/ahead.stamp ] || [ ! -e build/game/App.dll ]; }

# A file that came or changed after the stamp, whatever its own date, or a folder in which one went. Stamps of another checkout or SDK do not count.
changed_since() {
    local stamp=$1
    shift
    [ "$(cat "$stamp" 2>/dev/null)" = "$PWD $sdk" ] || return 0
    [ -n "$(find "$@" \( -name bin -o -name obj -o -name TestResults \) -prune -o -cnewer "$stamp" -print -quit)" ]
}

# --- A build, from its begin to its end

# One at a time: two builds would write the same files. What they start does not inherit the lock, or a compiler that stays would keep it.
alone() {
    check_folder
    {
        if command -v flock >/dev/null && ! flock -n 9; then
            say "Something else is being built here. Waiting for it ..."
            flock 9
        fi
        build "$@" 9>&-
    } 9>>build/lock
}

check_folder() {
    local owner unreadable='["*?:;|\\]|[@$]\(|%[0-9a-fA-F]{2}'
    [[ ! $PWD =~ $unreadable ]] || fail "The build tools cannot read this folder's name. Call it otherwise, without '${BASH_REMATCH[0]}': $PWD"
    if mkdir -p build 2>/dev/null && [ -z "$(find build -maxdepth 1 ! -writable -print -quit)" ]; then return; fi
    # Who starts the game with sudo leaves files that nobody else can renew.
    owner=$(find . build -maxdepth 1 ! -writable -printf %u -quit 2>/dev/null || true)
    [ "$owner" != "$(id -un)" ] || fail "There is something to build, but this folder can only be read: $PWD"
    [ "$owner" = root ] || fail "There is something to build, but these files belong to $owner. Let them do it, or build a copy of your own: $PWD"
    fail "These files belong to $owner. Take them back with:  sudo chown -R $(id -un) $(printf %q "$PWD")"
}

build() {
    local sources
    # The newest one is taken: see global.json.
    sdk=$(dotnet --list-sdks 2>/dev/null | grep '^10\.' | tail -1) || fail "The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download/dotnet/10.0"
    forget_doubtful
    rm -f build/ready.stamp
    sources=$(all_sources)
    # The compiler would stay for the next build.
    has_memory || local -x UseSharedCompilation=false MSBUILDDISABLENODEREUSE=1
    trap end_build EXIT
    "$@"
    end_build
    # What the content's builder found missing is said again at the next start, until nothing is.
    [ -s build/package/unfinished.txt ] || echo "$sources" >build/ready.stamp
}

# However a build ends: nobody paints on, and what it made is on the disk. Stamps must not stand for files that a power cut can still take.
end_build() {
    trap - EXIT
    [ -z "${painting-}" ] || kill "$painting" 2>/dev/null || true
    sync -f build || true
    rm -f build/begun
}

# The build tools go by dates and trust what lies there. Both deceive after the clock was set back, when all that they made counts as newer than any
# change, and after a power cut during a build, which leaves files empty that were just written.
forget_doubtful() {
    local boot
    boot=$(cat /proc/sys/kernel/random/boot_id 2>/dev/null || true)
    # The disk may have a clock of its own, as in a network or where Windows lies below.
    touch build/lock
    if [ -n "$(find build -maxdepth 1 -name '*.stamp' -newer build/lock)" ] || [ "$(cat build/begun 2>/dev/null || echo "$boot")" != "$boot" ]; then
        rm -rf build/*.stamp src/*/obj tests/*/obj
    fi
    # Somebody may have cleaned up what the stamps stand for.
    is_made src/*/*.csproj || rm -f build/{game,painters}.stamp
    is_made src/*/*.csproj tests/*/*.csproj || rm -f build/all.stamp
    [ -e build/package ] || rm -f build/content.stamp
    echo "$boot" >build/begun
}

# is_made PROJECT...: whether their programs and libraries lie where the build puts them.
is_made() {
    local project program
    for project; do
        project=${project%.csproj}
        for program in "${project%/*}"/bin/Release/*/"${project##*/}.dll"; do [ -e "$program" ] || return 1; done
    done
}

# prepare_game FOLDER: what the game needs to run from there, for which nobody should wait longer than for the change itself.
prepare_game() {
    local due=()
    if changed_since build/game.stamp "${settings[@]}" "${game[@]}"; then due+=(game); fi
    if changed_since build/painters.stamp "${settings[@]}" "${painters[@]}"; then due+=(painters); fi
    [ ${#due[@]} -eq 0 ] || fetch tools/Play.slnf src/*/*.csproj
    if [ "${due[*]-}" = "game painters" ] && [ ! -e build/content.stamp ] && has_memory; then
        # Painting everything takes longer than all the rest, which is made meanwhile.
        compile src/ContentBuilder painters
        begin_content
        compile src/App game
        [ "$1" != build/game ] || compile_ahead
        end_content
        return
    fi
    case "${due[*]-}" in
        game) compile src/App game ;;
        painters) compile src/ContentBuilder painters ;;
        ?*) compile tools/Play.slnf game painters ;;
    esac
    build_content
    [ "$1" != build/game ] || compile_ahead
}

# Everything, with the tests and benchmarks.
prepare_all() {
    fetch Qv.slnx src/*/*.csproj tests/*/*.csproj
    if changed_since build/all.stamp "${settings[@]}" src tests; then compile Qv.slnx all game painters; fi
    build_content
}

# Compiler and painters need 3 GB beside each other. A container may use less than the computer has.
has_memory() {
    local free
    free=$({ awk '/^MemAvailable/ { print $2 "000" }' /proc/meminfo; cat /sys/fs/cgroup/memory{.max,/memory.limit_in_bytes}; } 2>/dev/null | grep '^[0-9]' | sort -n | head -1)
    [ "${free:-3000000000}" -ge 3000000000 ]
}

# --- Packages

# fetch SELECTION PROJECT...: brings the packages of these projects. What was fetched may be gone by now: thrown away, or another user's.
fetch() {
    local selection=$1 stamp=build/fetched-${1##*/}.stamp folders faults
    shift
    folders=("${@%/*}")
    if ! changed_since "$stamp" tools/prepare.sh "${settings[@]}" "$@" &&
        grep -ohsE '"/.*\.sha512"' "${folders[@]/%//obj/project.nuget.cache}" | xargs ls >/dev/null 2>&1; then return; fi
    install_packages
    say "Fetching packages (400 MB the first time) ..."
    if ! faults=$(dotnet msbuild "$selection" -t:Restore -p:Configuration=Release -v:q -nologo 2>&1); then
        # Each project says the same.
        say "$(sed 's/^.*: error //; s/ \[[^[]*\]$//' <<<"$faults" | sort -u)"
        [[ $faults != *NU1301* ]] || say "Some packages could not be fetched. Is this computer online?"
        exit 1
    fi
    echo "$PWD $sdk" >"$stamp"
}

install_packages() {
    command -v dpkg-query >/dev/null || return 0
    local missing=() package installed root=() faults waits=
    installed=$(dpkg-query -W -f '${Package} ${db:Status-Status}\n' 2>/dev/null || true)
    for package in "${packages[@]}"; do
        grep -qx "$package installed" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    if [ "$(id -u)" -ne 0 ]; then
        if sudo -n true 2>/dev/null; then root=(sudo -n); else
            say "These system packages are missing: ${missing[*]}"
            fail "Install them with:  sudo apt-get update; sudo apt-get install ${missing[*]}"
        fi
    fi
    say "Installing ${missing[*]} (at most 350 MB) ..."
    # Some other program's source may be broken. Whether ours work is seen next.
    call_apt update || true
    local sources=$faults
    if ! call_apt install -y --no-install-recommends "${missing[@]}"; then
        say "$({ grep -m 3 . <<<"$sources"; grep -m 3 . <<<"$faults"; } | awk '!said[$0]++')"
        fail "Some system packages could not be installed. Is this computer online?"
    fi
}

# Leaves what went wrong in faults. The package manager serves one program at a time, and a new system keeps it busy for minutes.
call_apt() {
    until faults=$(${root[@]+"${root[@]}"} env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq "$@" 2>&1 >/dev/null); do
        [[ $faults == *"Could not get lock"* ]] || return 1
        [ -n "$waits" ] || say "Another program is installing something. Waiting for it ..."
        waits=1
        sleep 2
    done
}

# --- Code

# compile PROJECT STAMP...: builds a project, a selection or the solution, and sets the stamps of all that it holds.
compile() {
    local project=$1 stamp processes=:2
    shift
    # Each further process of the build tools costs more work to start than it takes over. Only the many tests keep all cores busy.
    [ "$project" != Qv.slnx ] || ! has_memory || processes=
    # The folders that a first build makes would otherwise look like a change afterwards.
    for folder in src/*/*.csproj tests/*/*.csproj; do mkdir -p "${folder%/*}/bin" "${folder%/*}/obj"; done
    for stamp in "$@"; do echo "$PWD $sdk" >"build/$stamp.new"; done
    # While pictures are painted, their builder says how far it is.
    [ -n "${painting-}" ] || say "Building the code ..."
    dotnet msbuild "$project" -m$processes -p:Configuration=Release -v:q -nologo >&2
    for stamp in "$@"; do mv "build/$stamp.new" "build/$stamp.stamp"; done
}

# The game's code as machine code, in build/game: it starts sooner and its first battle does not stutter.
compile_ahead() {
    is_copy_due || return 0
    fetch tools/Play.slnf src/*/*.csproj
    say "Making the game fast ..."
    # Made apart and then moved into place. Where one was broken off, torn files would count as whole for ever.
    [ ! -e build/game.fresh ] || rm -rf build/game.fresh src/App/obj/Release/net10.0/R2R
    mkdir -p build/game.fresh
    dotnet msbuild src/App -t:Publish -p:NoBuild=true -p:Configuration=Release -p:PublishDir=../../build/game.fresh/ -v:q -nologo >&2
    rm -rf build/game
    mv build/game.fresh build/game
    touch build/ahead.stamp
}

# --- Content

# Paints and copies only what changed.
build_content() {
    [ build/painters.stamp -nt build/content.stamp ] || changed_since build/content.stamp content || return 0
    begin_content
    end_content
}

begin_content() {
    echo "$PWD $sdk" >build/content.new
    say "Building the content ..."
    [[ $(pgrep -fa App.dll 2>/dev/null) != *"$PWD/build/game/App.dll"* ]] || say "The game is open. Start it again to see what is new."
    # Painters take and leave memory for large pictures all the time. To keep it saves a fifth of their work.
    MALLOC_MMAP_THRESHOLD_=33554432 MALLOC_TRIM_THRESHOLD_=4000000000 MALLOC_TOP_PAD_=67108864 \
        dotnet src/ContentBuilder/bin/Release/net10.0/ContentBuilder.dll >&2 &
    painting=$!
}

end_content() {
    wait "$painting"
    painting=
    # What the builder found missing is said again at the next start, until nothing is.
    [ -s build/package/unfinished.txt ] || mv build/content.new build/content.stamp
}
