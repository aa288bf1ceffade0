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
    }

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
