using System.Reflection;
using Game.Board.Sounds;
using Game.Shell;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Audio;

namespace Battle.Tests.Board.Sounds;

public sealed class PuzzleSoundTests : IDisposable
{
    private readonly QvPuzzleSoundSystem _sounds;

    public PuzzleSoundTests()
    {
        FrameLoop.Reset();
        Resources.Use(ContentPackage.Folder);
        _sounds = new GameObject("IngameSoundSystem").Add<QvPuzzleSoundSystem>();
    }

    public void Dispose() => FrameLoop.Reset();

    [Fact]
    public void Each_kind_of_sound_waits_for_its_own_interval()
    {
        Assert.False(_sounds.PlaySound(QfIngameSoundType.Block_Drop01));
        _sounds.Initialize();
        Step(4);
        Assert.True(_sounds.PlaySound(QfIngameSoundType.Block_Drop01));
        Step(3);
        Assert.False(_sounds.PlaySound(QfIngameSoundType.Block_Drop01));        // exactly the interval is not enough
        Assert.True(_sounds.PlaySound(QfIngameSoundType.Block_Destroy));
        Step(1);
        Assert.True(_sounds.PlaySound(QfIngameSoundType.Block_Drop01));
        Assert.False(_sounds.PlaySound(QfIngameSoundType.None));
        _sounds.Release();
        Assert.False(_sounds.PlaySound(QfIngameSoundType.Common_Shuffle));
    }

    [Fact]
    public void Sources_are_added_only_while_all_are_playing()
    {
        _sounds.Initialize();
        SoundEffects.Volume = 0.3f;
        for (int round = 0; round < 2; round++)
        {
            PlayAllKindsThreeTimes();
            var sources = new List<AudioSource>();
            _sounds.GameObject.GetAllInChildren(sources);
            Assert.Equal(30, sources.Count);
            Assert.All(sources, static source => Assert.Equal((true, 0.3f), (source.IsPlaying, source.Volume)));
            Step(300);
        }
    }

    [Fact]
    public void Every_sound_that_the_rules_ask_for_exists()
    {
        var names = typeof(QVIngameSoundSystem.ClipName).GetFields(BindingFlags.Public | BindingFlags.Static).Select(static field => (string)field.GetValue(null)!);
        Assert.All(names, static name => Assert.NotNull(AudioClip.Find("Sounds/Ingame/" + name)));
    }

    /// <summary>A colour gem strikes a dozen blocks in half a second. It may not drown the music.</summary>
    [Fact]
    public void A_dozen_bolts_are_hardly_louder_than_one()
    {
        using var rig = new BoardRig();
        float one = Play(1);
        rig.Step(300);
        Assert.InRange(Play(12) / one, 1, 1.6f);        // 4 dB; at full volume they make 12

        float Play(int bolts)
        {
            const int SlicesHeardAsOne = 12;
            List<float> energies = [];
            void Hear(ReadOnlySpan<float> mix)
            {
                float sum = 0;
                foreach (float sample in mix) sum += sample * sample;
                energies.Add(sum / mix.Length);
            }

            Mixer.Heard += Hear;
            for (int frame = 0; frame < 60; frame++)
            {
                if (frame % 3 == 0 && frame / 3 < bolts) QVIngameSoundSystem.PlaySoundClipOneInSameTime(QVIngameSoundSystem.ClipName.SPECIAL_GEM_START);
                rig.Step();
            }

            Mixer.Heard -= Hear;
            float loudest = Enumerable.Range(0, energies.Count - SlicesHeardAsOne).Max(i => energies.Skip(i).Take(SlicesHeardAsOne).Average());
            return MathF.Sqrt(loudest);
        }
    }

    private static void Step(int frames)
    {
        for (int i = 0; i < frames; i++) FrameLoop.Step();
    }

    private void PlayAllKindsThreeTimes()
    {
        for (int i = 0; i < 3; i++)
        {
            Step(4);
            for (var type = QfIngameSoundType.Block_Drop01; type < QfIngameSoundType.MaxCount; type++) _sounds.PlaySound(type);
        }
    }
}
