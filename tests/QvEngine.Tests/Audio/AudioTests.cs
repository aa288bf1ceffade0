using QvEngine.Audio;
using QvEngine.Input;
using QvEngine.Widgets;

namespace QvEngine.Tests.Audio;

public sealed class AudioTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("sounds").FullName;
    private readonly List<float> _left = [];

    public override void Dispose()
    {
        Mixer.Heard -= Hear;
        Resources.Use();
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    [Theory]
    [InlineData(Mixer.Rate, 1, 1, 30, false)]
    [InlineData(Mixer.Rate, 1, 1, 30, true)]
    [InlineData(22050, 1, 1, 30, true)]
    [InlineData(Mixer.Rate, 2, 1, 15, true)]
    [InlineData(Mixer.Rate, 1, 3, 30, false)]      // the speed of the game is not the speed of sound
    public void Half_a_second_ends_on_time_whether_it_is_heard_or_not(int rate, float pitch, float gameSpeed, int frames, bool isHeard)
    {
        if (isHeard) Mixer.Heard += Hear;
        Time.Scale = gameSpeed;
        var source = Source(Flat(0.5f, 0.5f, rate));
        source.Pitch = pitch;
        source.Play();
        Assert.Equal(0, source.Position);
        Step(frames - 1);
        Assert.True(source.IsPlaying);
        Assert.InRange(source.Position, 0.46f, 0.49f);
        Step(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Sources_add_up_a_loop_has_no_gap_and_too_much_is_held_down()
    {
        Mixer.Heard += Hear;
        var (first, second) = (Source(Flat(0.25f, 0.03f)), Source(Flat(0.5f, 1)));
        (first.Loop, second.Volume) = (true, 0.5f);
        first.Play();
        second.Play();
        Step(10);
        Assert.All(_left, static sample => Assert.Equal(0.5f, sample, 0.001f));

        for (int i = 0; i < 20; i++) Source(Flat(0.9f, 1)).Play();
        Step(5);
        Assert.InRange(_left.Max(), 0.9f, 1);
    }

    [Fact]
    public void A_fade_ends_the_sound_and_no_stop_clicks()
    {
        Mixer.Heard += Hear;
        var (fading, hidden) = (Source(Flat(0.4f, 5)), Source(Flat(0.4f, 5)));
        fading.Play();
        hidden.Play();
        fading.FadeTo(0, 0.5f);
        Step(15);
        Assert.Equal(0.5f, fading.Volume, 0.01f);
        hidden.GameObject.Destroy();
        Step(17);
        Assert.False(fading.IsPlaying);
        Assert.Equal(0, _left[^1]);
        Assert.InRange(_left.Zip(_left.Skip(1), static (a, b) => Math.Abs(a - b)).Max(), 0, 0.01f);
    }

    [Fact]
    public void A_source_that_is_used_again_forgets_its_fade_and_an_ended_one_leaves_other_sounds_alone()
    {
        var (brief, lasting) = (Source(Flat(0.5f, 0.05f)), Source(Flat(0.5f, 5)));
        brief.Play();
        lasting.FadeTo(0, 0.3f);
        Step(5);
        lasting.Play();
        brief.Stop();
        lasting.Position = 2;
        Step(30);
        Assert.Equal(2.5f, lasting.Position, 0.01f);
    }

    [Fact]
    public void Clips_are_found_by_path_and_a_broken_one_is_one_line_in_the_log()
    {
        byte[] wave = WaveFile.Encode([.. Enumerable.Repeat((short)8192, 2 * Mixer.Rate * 10)], Mixer.Rate, 2);
        Package(("sound/tune.wav", wave), ("cut.wav", wave[..999]), ("text.wav", "no sound at all"u8.ToArray()), ("gone.wav", wave),
            (AudioClip.ListPath, "Music/Town\tsound/tune.wav\n"u8.ToArray()));
        foreach (string path in (string[])["cut", "text", "missing", "cut"]) Assert.Null(AudioClip.Find(path));
        Assert.Equal(3, Warnings.Count);

        Mixer.Heard += Hear;
        var (town, gone) = (Source(AudioClip.Find("music\\Town")), Source(AudioClip.Find("gone")));
        Assert.Equal(("Town", 10), (town.Clip!.Name, town.Clip.Length));
        File.Delete(Path.Combine(_folder, "gone.wav"));
        town.Play();
        gone.Play();
        Step(1);
        Assert.Equal(0.25f, _left[^1], 0.001f);
        Assert.False(gone.IsPlaying);
        Assert.Equal(4, Warnings.Count);
    }

    [Theory]
    [InlineData(false, 0.125f)]
    [InlineData(true, 0.25f)]
    public void A_tap_is_answered_by_one_sound(bool hasOwnSound, float heard)
    {
        Package(("tap.wav", WaveFile.Encode([.. Enumerable.Repeat((short)8192, 9999)], Mixer.Rate, 1)), ("own.wav", WaveFile.Encode([.. Enumerable.Repeat((short)16384, 9999)], Mixer.Rate, 1)));
        Mixer.Heard += Hear;
        SoundEffects.Volume = 0.5f;
        var button = new GameObject("button").Add<Button>();
        button.Sound = "tap";
        for (int i = 0; i < 2 && hasOwnSound; i++) button.Clicked += static () => SoundEffects.Play("own");
        ((ITouchClick)button).OnTouchClick(null!);
        Step(1);
        Assert.Equal(heard, _left[^1], 0.001f);
    }

    [Fact]
    public void The_takes_of_a_sound_follow_each_other()
    {
        Package(("a.wav", WaveFile.Encode([.. Enumerable.Repeat((short)8192, 100)], Mixer.Rate, 1)), ("b.snd", PackedFile.Encode([.. Enumerable.Repeat((short)16384, 100)], Mixer.Rate, 1)),
            (AudioClip.ListPath, "Tap\ta.wav\tb.snd\n"u8.ToArray()));
        Mixer.Heard += Hear;
        foreach (float height in (float[])[0.25f, 0.5f, 0.25f])
        {
            _left.Clear();
            SoundEffects.Play("Tap");
            Step(1);
            Assert.Equal(height, _left[0], 0.001f);
        }
    }

    [Fact]
    public void Playing_and_mixing_allocate_nothing()
    {
        var source = Source(Flat(0.5f, 0.2f));
        float[] mix = new float[1024];
        Assert.Equal(0, Allocation.Of(() =>
        {
            source.Play();
            source.FadeTo(0.5f, 0.1f);
            Step(3);
            Mixer.Fill(mix);
        }));
    }

    private static AudioClip Flat(float height, float seconds, int rate = Mixer.Rate) =>
        new("flat", [.. Enumerable.Repeat((short)(height * 32768), (int)(seconds * rate))], rate, 1);

    private static AudioSource Source(AudioClip? clip)
    {
        var source = new GameObject("source").Add<AudioSource>();
        source.Clip = clip;
        return source;
    }

    private void Package(params (string Path, byte[] Data)[] files)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "sound"));
        foreach (var (path, data) in files) File.WriteAllBytes(Path.Combine(_folder, path), data);
        Resources.Use(_folder);
    }

    private void Hear(ReadOnlySpan<float> mix)
    {
        for (int i = 0; i < mix.Length; i += 2) _left.Add(mix[i]);
    }
}
