using ContentBuilder.Sounds.Script;
using ContentBuilder.Sounds.Synthesis;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Music;

/// <summary>Plays a piece of <c>music</c>: section after section, each player a phrase over the section's chords.</summary>
internal sealed class Piece
{
    private const float RoomSeconds = 1.9f;

    /// <summary>Nobody plays exactly on the beat or twice equally hard, and what does sounds like a machine.</summary>
    private const float LateSeconds = .009f, Unevenness = .2f;

    /// <summary>A phrase of four bars grows towards its third and falls back.</summary>
    private const int BarsOfPhrase = 4;
    private const float Breath = .2f;

    private readonly Dictionary<string, Player> _players = [];
    private readonly Dictionary<string, Phrase> _phrases = [];
    private readonly List<Note> _notes = [];
    private readonly Random _chance = new(1);
    private readonly SoundBlock[] _blocks;
    private readonly float _beats, _swing, _room, _up;
    private readonly double _barSeconds;
    private int _bars;

    public Piece(SoundBlock music, SoundBook book)
    {
        music.Head.Allow("like", "tempo", "beats", "swing", "room", "up", "loud", "loops");
        _blocks = book.WithModel(music);
        _beats = Says("beats").Number("beats", 4, 1, 12);
        _barSeconds = _beats * 60.0 / Says("tempo").Number("tempo", 100, 30, 300);
        _swing = Says("swing").Number("swing", 0, 0, .4f);
        _room = Says("room").Number("room", .3f, 0, 2);
        _up = Says("up").Number("up", 0, -12, 12);
        foreach (var block in book.All("patterns").Concat(_blocks)) Learn(block, book);

        var form = _blocks.LastOrDefault(static block => block.LinesOf("section").Any()) ?? throw music.Head.Fault("music needs a 'section'.");
        foreach (var section in form.LinesOf("section")) Play(section);
        foreach (var cue in music.LinesOf("at")) _notes.AddRange(Effect.Notes(cue.WithoutKind(), book, up: 0, _room));
        if (_notes.Count == 0) throw music.Head.Fault("nobody plays in this music.");
    }

    /// <returns>A WAV file.</returns>
    public byte[] Record()
    {
        var recording = new Recording(_notes, RoomSeconds);
        float loud = Says("loud").Loudness(-21);
        if (Says("loops").Number("loops", 1, 0, 1) > 0)
        {
            recording.Wrap(_bars * _barSeconds);
            recording.Even();
        }
        else
        {
            recording.Trim(loud);
        }

        return WaveFile.Encode(recording.ToSamples(loud / recording.Average), Mixer.Rate, channels: 2);
    }

    private SoundLine Says(string setting) => _blocks.LastOrDefault(block => block.Head.Settings.ContainsKey(setting), _blocks[^1]).Head;

    private void Learn(SoundBlock block, SoundBook book)
    {
        if (block.Lines.Find(static line => line.Kind is not ("as" or "player" or "chords" or "line" or "section" or "at")) is { } unknown)
            throw unknown.Fault($"'{unknown.Kind}' means nothing in music. Write as, player, chords, line, section or at.");
        foreach (var line in block.LinesOf("player")) _players[line.Name] = new Player(line, book);
        foreach (var lines in block.Lines.Where(static line => line.Kind is "chords" or "line").GroupBy(static line => $"{line.Kind} {line.Name}"))
            _phrases[lines.Key] = new Phrase(lines);
    }

    private Phrase Find(string kind, string name, SoundLine asker) => _phrases.GetValueOrDefault($"{kind} {name}") ?? throw asker.Fault($"there is no {kind} '{name}'.");

    private void Play(SoundLine section)
    {
        var harmony = Find("chords", section.Name, section);
        var chords = harmony.Strokes.Select(static stroke => (stroke.Start, Chord: Chord.Read(stroke.Word, stroke.Line))).ToList();
        foreach (var (name, wanted) in section.Settings)
        {
            if (name is "up" or "level") continue;
            var player = _players.GetValueOrDefault(name) ?? throw section.Fault($"there is no player '{name}'.");
            var phrase = Find("line", wanted.TrimEnd('~', '^', '_'), section);
            if (harmony.Bars % phrase.Bars != 0) throw section.Fault($"the {phrase.Bars} bars of '{wanted}' do not fill the {harmony.Bars} of '{section.Name}'.");
            for (int bar = 0; bar < harmony.Bars; bar += phrase.Bars)
                foreach (var stroke in phrase.Strokes)
                {
                    var chord = chords.FindLast(change => change.Start <= bar + stroke.Start + 1e-6).Chord;
                    Strike(player, stroke with { Start = _bars + bar + stroke.Start }, Turned(player.Pitches(stroke.Word, chord, stroke.Line), wanted, chord), section);
                }
        }
        _bars += harmony.Bars;
    }

    /// <summary>Behind a line's name, ~ asks for the second voice, ^ for an octave higher and _ for one lower.</summary>
    private static int[] Turned(IEnumerable<int> pitches, string wanted, Chord chord)
    {
        int octaves = wanted.Count('^') - (wanted.Length - wanted.TrimEnd('_').Length);
        return [.. pitches.Select(pitch => (wanted.Contains('~', StringComparison.Ordinal) ? chord.Below(pitch) : pitch) + (12 * octaves))];
    }

    private void Strike(Player player, Phrase.Stroke stroke, int[] pitches, SoundLine section)
    {
        double start = SecondsAt(stroke.Start), beat = stroke.Start * _beats;
        float held = (float)(SecondsAt(stroke.Start + stroke.Length) - start) * player.Hold;
        float stress = IsWhole(stroke.Start) ? 1 : IsWhole(beat) ? .9f : .76f;
        float breath = 1 - (Breath * MathF.Pow(MathF.Cos(MathF.PI * (float)(stroke.Start % BarsOfPhrase) / (BarsOfPhrase + .8f)), 2));
        float level = breath * player.Level * section.Level("level") * stress * (stroke.Word == "o" ? .45f : 1) / MathF.Sqrt(pitches.Length);
        float up = _up + player.Up + section.Number("up", 0, -12, 12);
        start += _chance.NextSingle() * LateSeconds;
        for (int i = 0; i < pitches.Length; i++)
        {
            float spread = pitches.Length == 1 ? 0 : ((float)i / (pitches.Length - 1)) - .5f;
            float touch = 1 - (Unevenness * _chance.NextSingle());
            _notes.Add(new Note(player.Instrument, pitches[i] + up, start + (i * player.Strum), held, level * touch, player.Pan + (spread * .8f), _room * player.Room));
        }
    }

    private static bool IsWhole(double number) => Math.Abs(number - Math.Round(number)) < 1e-6;

    /// <summary>Swing lets the second half of every beat come late.</summary>
    private double SecondsAt(double bar)
    {
        double beat = bar * _beats, inBeat = beat - Math.Floor(beat);
        return (beat + (_swing * Math.Min(inBeat, 1 - inBeat))) / _beats * _barSeconds;
    }
}
