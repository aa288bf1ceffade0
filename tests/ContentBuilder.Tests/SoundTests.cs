using ContentBuilder.Steps;
using QvEngine;
using QvEngine.Audio;

namespace ContentBuilder.Tests;

public sealed class SoundTests : IDisposable
{
    private const string Opening = "folder Sounds\ninstrument hum\n  tone 1 release=.3\n";
    private const string Song = "music song tempo=120 room=0\n  as BGM_Town\n  player hum\n";

    private readonly string _folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData("sound a\n  0 trumpet C4", 5, "no instrument 'trumpet'")]
    [InlineData("sound a\n  0 hum H4", 5, "no note")]
    [InlineData("sound a\n  0 hum C4 evry=1", 5, "no setting 'evry'")]
    [InlineData("sound a loud=much\n  0 hum C4", 4, "no number")]
    [InlineData("sound a like=b", 4, "no sound 'b'")]
    [InlineData("sound a\n  0 hum\nsound b a\n  0 hum", 6, "Sounds/a is already")]
    [InlineData("instrument b\n  tone 1 decay=-1", 5, "no number")]
    [InlineData(Song + "  chords A C | Gx\n  section A", 7, "no chord")]
    [InlineData(Song + "  chords A C\n  line a C4 D4 E4 F4 G4\n  section A hum=a", 8, "5 words")]
    [InlineData(Song + "  chords A C | F | G\n  line a C4 | D4\n  section A hum=a", 9, "do not fill")]
    public void A_fault_is_named_with_its_file_and_line(string text, int line, string complaint)
    {
        string error = Assert.Single(Build(text).Errors);
        Assert.Contains($"test.txt({line}): ", error, StringComparison.Ordinal);
        Assert.Contains(complaint, error, StringComparison.Ordinal);
    }

    [Fact]
    public void A_sound_is_in_tune_ends_in_silence_and_is_made_again_only_when_it_changed()
    {
        const string Low = "sound low room=0\n  0 hum A4 held=.6\n";
        Assert.Empty(Build(Low + "sound high like=low up=7").Errors);
        Assert.Equal(1, Build(Low + "sound high like=low up=12").Made);
        // A new voice: its sound and the list of all.
        Assert.Equal(2, Build(Low + "sound high like=low up=12\ninstrument bee\n  tone 1\nsound buzz\n  0 bee C4").Made);
        foreach (var (name, hertz) in new[] { ("low", 440), ("high", 880) })
        {
            short[] samples = Left($"sound/{name}.snd");
            Assert.InRange(HertzAt(samples, .05f), hertz - 3, hertz + 3);
            Assert.Equal((0, 0), (samples[0], samples[^1]));
        }
    }

    [Fact]
    public void Music_follows_its_chords_and_rings_on_over_its_own_beginning()
    {
        Assert.Empty(Build(Song + "  chords A Am | F\n  line a . 1 3 5\n  section A hum=a").Errors);
        Assert.Equal("Sounds/Town/BGM_Town\tsound/music/song.ogg\n", File.ReadAllText($"{_folder}/package/sound/paths.txt"));
        short[] samples = Left("sound/music/song.ogg");
        Assert.Equal(4 * Mixer.Rate, samples.Length);
        foreach (var (time, hertz) in new[] { (.55f, 220), (1.05f, 262), (1.55f, 330), (2.55f, 349), (3.05f, 440) })
            Assert.InRange(HertzAt(samples, time), hertz - 5, hertz + 5);
        Assert.InRange(samples[..100].Max(), samples[^100..].Max() * .8, samples[^100..].Max());
    }

    /// <summary>A round lasts 4 seconds. Only what comes next lies in memory, so that every round is unpacked anew.</summary>
    [Fact]
    public void Music_is_heard_sample_by_sample_round_after_round()
    {
        Build(Song + "  chords A Am | F\n  line a . 1 3 5\n  section A hum=a");
        var heard = new List<float>();
        void Hear(ReadOnlySpan<float> mix)
        {
            for (int i = 0; i < mix.Length; i += 2) heard.Add(mix[i] * 32768);
        }

        Resources.Use($"{_folder}/package");
        Mixer.Heard += Hear;
        try
        {
            var source = new GameObject("music").Add<AudioSource>();
            (source.Clip, source.Loop, source.Position) = (AudioClip.Find("Sounds/Town/BGM_Town"), true, 1);
            source.Play();
            for (int i = 0; i < 660; i++) FrameLoop.Step();
        }
        finally
        {
            Mixer.Heard -= Hear;
            FrameLoop.Reset();
            Resources.Use();
        }

        short[] round = Left("sound/music/song.ogg");
        const int UntilItsVolumeStands = Mixer.Rate / 100;
        Assert.Equal(11 * Mixer.Rate, heard.Count);
        Assert.All(Enumerable.Range(UntilItsVolumeStands, heard.Count - UntilItsVolumeStands), i => Assert.Equal(round[(i + Mixer.Rate) % round.Length], heard[i], 1f));
    }

    /// <summary>Counts the waves of 0.4 seconds.</summary>
    private static float HertzAt(short[] samples, float time) =>
        Enumerable.Range((int)(time * Mixer.Rate), Mixer.Rate * 2 / 5).Count(i => samples[i] < 0 && samples[i + 1] >= 0) / .4f;

    private short[] Left(string file) => [.. SoundFile.Open($"{_folder}/package/{file}").ReadSamples().Where(static (_, i) => i % 2 == 0)];

    private BuildReport Build(string text)
    {
        Directory.CreateDirectory($"{_folder}/Sounds");
        File.WriteAllText($"{_folder}/Sounds/test.txt", Opening + text);
        return new Builder(_folder, $"{_folder}/package", [new SoundStep()]).Run();
    }
}
