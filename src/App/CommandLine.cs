using System.Globalization;
using Showings;

namespace App;

/// <summary>What the player or a developer asked for when starting the program.</summary>
internal sealed record CommandLine
{
    /// <summary>The script <c>play</c> cuts it out of this file, so that nobody has to build the game to read it.</summary>
    public const string HelpText = """
        ./play                        plays the game
        ./play --open NAME            opens one layout or scene instead; Gallery/Home leads to most of them
          --watch                     opens it again whenever a layout file is saved
        ./play --open puzzle[:MAP]    a board to play on; MAP is a stage's map, or a file in which one is drawn
        ./play --open attendance:FILE a day of the guild's puzzle, move by move; FILE holds the server's answer to /guild/attendance/
        ./play --open battle:FILE     a battle that a file describes; src/Game/Battle/README.md shows one
        ./play --open battle:4-20     a stage of the road, with heroes who can win it
        ./play --open story:411       one story
        ./play --open town[:STAGES]   the whole game, in the town of somebody who has won so many stages; 0 is a newcomer's first story
        ./play --list                 names all else that can be opened
        ./play --texts                lists the texts that are cut off, lie over others or touch an edge, in all screens or the folder that --open names
        ./play --picture FILE         draws it into a PNG file, without a window
        ./play --film DIR             writes a series of pictures, 30 for each second
          --after SECONDS             lets that much time pass first (default 2; a picture waits for what --at asks, and a second more)
          --seconds SECONDS           how long the film is (default 2)
          --scale N                   pixels for each unit of the 720 x 1280 screen (default 1)
          --at "SECONDS ACTION"       plays the player's part, as often as needed:
                                        "1 tap Play"             what has this name in its layout, or says this text
                                        "1 tap Buy 3 ..."        ... stands for the rest of a text
                                        "1 tap ShopRow/Buy#2"    the second Buy within a ShopRow, from the top left
                                        "2 hold Hero"            for a second
                                        "3 drag Hero to Slot"    "3 drag List up 400"
                                        "4 type Good morning"    into the field that was tapped
                                        "5 key RightShift+C"     "5 key Back"
                                        "6 swipe 3,2 3,3"        "6 tap 4,0"    cells of the board, COLUMN,ROW from 0,0 at the upper left
        ./play --frames               shows over it how long a frame takes, and prints what is otherwise only in services.log
        ./play --host URL             plays on the server at that address, not on the one inside
        ./play --server               runs only the server, and prints its address
          --port N                    on this port of 127.0.0.1 (default: a free one; visitors who find it on another one begin anew)
          --data DIR                  keeps saves and settings there (also when playing); without it, --open, --texts, pictures and films keep none
        """;

    public string? Open { get; private set; }

    public string? Picture { get; private set; }

    public string? Film { get; private set; }

    public string? Host { get; private set; }

    public string? Data { get; private set; }

    public int Port { get; private set; }

    public bool Server { get; private set; }

    public bool List { get; private set; }

    public bool Texts { get; private set; }

    public bool Frames { get; private set; }

    public bool Watch { get; private set; }

    public bool Help { get; private set; }

    /// <summary>Whether players' own saves are meant: somebody plays, or a server serves them.</summary>
    public bool IsForReal => Server || (Open == null && Picture == null && Film == null && !List && !Texts);

    /// <summary>Null when nothing was said.</summary>
    public float? After { get; private set; }

    public float Seconds { get; private set; } = 2;

    public float Scale { get; private set; } = 1;

    public List<Cue> Cues { get; } = [];

    public static CommandLine? Parse(string[] args, out string problem)
    {
        problem = "";
        var asked = new CommandLine();
        for (int i = 0; i < args.Length; i++)
        {
            string option = args[i];
            switch (option)
            {
                case "--list": asked.List = true; continue;
                case "--texts": asked.Texts = true; continue;
                case "--frames": asked.Frames = true; continue;
                case "--watch": asked.Watch = true; continue;
                case "--server": asked.Server = true; continue;
                case "--help" or "-h": asked.Help = true; continue;
            }

            string said = i + 1 == args.Length ? option : $"{option} \"{args[i + 1]}\"";
            if (i + 1 == args.Length || !asked.Take(option, args[++i]))
            {
                // At the end, where it is seen below the long help.
                problem = $"{HelpText}\n\nI do not understand {said}.";
                return null;
            }
        }

        return asked;
    }

    private bool Take(string option, string value)
    {
        float number = float.TryParse(value, CultureInfo.InvariantCulture, out float read) ? read : -1;
        switch (option)
        {
            case "--open": Open = value; return true;
            case "--picture": Picture = value; return true;
            case "--film": Film = value; return true;
            case "--after": After = number; return number >= 0;
            case "--seconds": Seconds = number; return number > 0;
            case "--scale": Scale = number; return number is > 0 and <= 8;
            case "--at" when Cue.Parse(value) is { } cue: Cues.Add(cue); return true;
            case "--host" when Uri.TryCreate(value, UriKind.Absolute, out Uri? host) && host.Scheme is "http" or "https": Host = AddressOf(host); return true;
            case "--data": Data = value; return true;
            case "--port": Port = (int)number; return number is >= 0 and <= ushort.MaxValue;
            default: return false;
        }
    }

    /// <summary>By name the system may look for this computer at [::1] first, where a server of ours never listens but somebody else can.</summary>
    private static string AddressOf(Uri host)
    {
        Uri found = host.Host == "localhost" ? new UriBuilder(host) { Host = "127.0.0.1" }.Uri : host;
        return found.ToString().TrimEnd('/');
    }
}
