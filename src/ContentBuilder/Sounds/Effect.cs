using ContentBuilder.Sounds.Script;
using ContentBuilder.Sounds.Synthesis;
using QvEngine.Audio;

namespace ContentBuilder.Sounds;

/// <summary>Plays a <c>sound</c>: each of its lines is a time, an instrument and a run of notes.</summary>
internal static class Effect
{
    private const float RoomSeconds = .9f;

    public static byte[] Record(SoundBlock sound, SoundBook book, int take = 0)
    {
        sound.Head.Allow("like", "up", "loud", "room", "loops", "takes", "apart");
        var blocks = book.WithModel(sound);
        SoundLine Says(string setting) => blocks.LastOrDefault(block => block.Head.Settings.ContainsKey(setting), sound).Head;
        float room = Says("room").Number("room", .2f, 0, 2), up = sound.Head.Number("up", 0, -36, 36), off = sound.Head.Number("apart", .12f, 0, 4) * ((take + 1) / 2) * (take % 2 == 0 ? -1 : 1);
        List<Note> notes = [.. blocks.SelectMany(block => block.Lines.SelectMany(line => Notes(line, book, (block == sound && blocks.Length > 1 ? 0 : up) + off, room)))];
        if (notes.Count == 0) throw sound.Head.Fault("a sound needs a line such as '0 bell C5'.");
        var recording = new Recording(notes, RoomSeconds, take);
        float loud = Says("loud").Loudness(-20);
        if (sound.Head.Settings.ContainsKey("loops")) recording.Wrap(sound.Head.Number("loops", 0, .05f, 60));
        else recording.Trim(loud);
        return PackedFile.Encode(recording.ToSamples(loud / recording.Loudest), Mixer.Rate, channels: 2);
    }

    /// <summary>The notes of a line that begins with a time in seconds.</summary>
    public static IEnumerable<Note> Notes(SoundLine line, SoundBook book, float up, float room)
    {
        line.Allow("level", "every", "held", "times", "climb", "grow", "pan", "wander");
        var instrument = book.Instrument(line.Word(1, "an instrument"), line);
        float start = line.NumberOf(line.Kind, 0, 600), every = line.Number("every", .08f, 0, 10);
        float held = line.Number("held", every, .01f, 10), climb = line.Number("climb", 0, -24, 24), pan = line.Number("pan", 0, -1, 1);
        float level = line.Level("level"), grow = line.Level("grow"), wander = line.Number("wander", 0, -2, 2);
        var run = line.Words.Count > 2 ? line.Words[2..] : ["C4"];
        int count = run.Count * (int)line.Number("times", 1, 1, 100);
        for (int i = 0; i < count; i++)
        {
            if (run[i % run.Count] == ".") continue;
            string[] together = run[i % run.Count].Split('+');
            float part = count == 1 ? 0 : (float)i / (count - 1);
            float share = level * MathF.Pow(grow, part) / MathF.Sqrt(together.Length);
            foreach (string name in together)
                yield return new Note(instrument, Pitch.Read(name, line) + up + (i / run.Count * climb), start + (i * every), held, share, pan + (wander * part), room);
        }
    }
}
