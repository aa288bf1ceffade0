using Game.Services.Sounds;
using Game.Shell;
using QvEngine.Audio;

namespace Game.Tests.Services;

public sealed class SoundManagerTests : PackageTest
{
    [Fact]
    public void Music_goes_on_through_a_pause_and_melts_into_the_next_piece()
    {
        Start();
        SoundManager.Play_BGM("BGM_Territory");
        Step(60);
        var town = Playing("BGM_Territory");
        float position = town.Position;
        SoundManager.Play_BGM("BGM_Territory");
        SoundManager.PauseSounds();
        SoundManager.PauseSounds();
        SoundManager.ResumeSounds();
        Assert.True(town.Volume < 0.001f);
        SoundManager.ResumeSounds();
        Step(1);
        Assert.Equal(GameService.Instance.SoundManager.BgmVolume, town.Volume);
        Assert.True(town.Position > position);

        // The guild's hall shares the town's tune, which plays on when the player walks there.
        position = town.Position;
        SoundManager.Play_BGM("BGM_Guild_Lobby");
        Step(1);
        Assert.Same(town, Playing("BGM_Guild_Lobby"));
        Assert.True(town.Position > position);

        SoundManager.Play_BGM("BGM_Shop");
        Step(5);
        SoundManager.PauseSounds();
        SoundManager.ResumeSounds();
        Step(60);
        Assert.Equal("BGM_Shop", Assert.Single(All(), static source => source.IsPlaying).Clip!.Name);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_sound_that_many_ask_for_at_once_is_heard_once()
    {
        Start();
        for (int i = 0; i < 5; i++) SoundManager.PlayUISoundOneInSameTime(SoundManager.Efx.Reward);
        Assert.Single(All(), static source => source.IsPlaying);

        // A volley goes on for some frames, and each of it is softer.
        Step(2);
        SoundManager.PlayUISoundOneInSameTime(SoundManager.Efx.Reward);
        float[] volumes = [.. All().Where(static source => source.IsPlaying).Select(static source => source.Volume)];
        Assert.Equal(2, volumes.Length);
        Assert.True(volumes.Min() < volumes.Max());
    }

    [Fact]
    public void Music_and_effects_fall_silent_alone_and_what_plays_survives_a_clean_up()
    {
        const float Music = 0.25f, Effects = 0.75f;
        Start();
        GameService.Instance.SoundManager.SetAndSaveVolume(Music, Effects);
        SoundManager.Play_BGM("BGM_Territory");
        Step(60);
        SoundManager.Pause_BGM();
        SoundManager.Pause_Efx();
        SoundManager.PlayUISound(SoundManager.Efx.Reward);
        Assert.Equal(2, All().Count(static source => source.IsPlaying && source.Volume < 0.001f));

        SoundManager.Resume_BGM();
        SoundManager.Resume_Efx();
        GameService.Instance.SoundManager.Unuse_Resources();
        Step(1);
        Assert.Equal((Music, Effects), (Playing("BGM_Territory").Volume, Playing("UI_Efx_Reward").Volume));
    }

    [Fact]
    public void Whoever_speaks_next_leaves_the_music_alone()
    {
        Start();
        SoundManager.Play_Voice("Voice_Pip_Hello");
        Step(180);
        SoundManager.Play_BGM("BGM_Territory");
        Step(60);
        SoundManager.Play_Voice("Voice_Bram_Hello");
        Assert.Equal("BGM_Territory", SoundManager.CurrentBgm);
    }

    [Theory]
    [InlineData("Bell.wav", "Bell")]
    [InlineData("Bell.ogg", "Bell")]
    [InlineData("Bell.txt", "Bell.txt")]
    public void A_sound_is_known_without_the_kind_of_its_file(string file, string name) => Assert.Equal(name, SoundManager.Remove_FileExtension(file));

    private static void Start()
    {
        GameService.Instance.SoundManager.OnInitialize();
        Step(1);
    }

    private static AudioSource Playing(string name) => All().Single(source => source.IsPlaying && source.Clip!.Name == name);

    private static List<AudioSource> All()
    {
        var sources = new List<AudioSource>();
        GameService.Instance.GameObject.GetAllInChildren(sources);
        return sources;
    }
}
