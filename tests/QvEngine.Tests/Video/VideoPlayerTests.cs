using System.Diagnostics;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Video;
using SkiaSharp;

namespace QvEngine.Tests.Video;

public sealed class VideoPlayerTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("films").FullName;
    private readonly List<string> _seen = [];
    private readonly VideoPlayer _player;
    private float _loudest;

    public VideoPlayerTests()
    {
        var screen = new GameObject("screen");
        screen.Add<RawImage>();
        screen.Transform.SizeDelta = new(720, 1280);
        _player = screen.Add<VideoPlayer>();
        _player.Prepared += () => _seen.Add("prepared");
        _player.Ended += () => _seen.Add("ended");
        _player.Failed += _ => _seen.Add("failed");
        Mixer.Heard += Hear;
    }

    public override void Dispose()
    {
        Mixer.Heard -= Hear;
        FilmDecoder.Program = "ffmpeg";
        base.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void A_film_waits_until_it_is_played_and_then_shows_its_pictures_in_time_with_its_sound()
    {
        (_player.Url, _player.Volume) = (MakeFilm("-f", "lavfi", "-i", "aevalsrc=0.5|0.5:d=1"), 0.5f);
        _player.Prepare();
        Step(90);
        Assert.Equal((true, false, 32, 48, 0), (_player.IsPrepared, _player.IsPlaying, _player.Width, _player.Height, _loudest));

        _player.Play();
        Step(25);
        Assert.Equal((SKColors.White, SKColors.Red), UpperAndLowerHalf());
        Step(10);
        Assert.Equal((SKColors.White, SKColors.Blue), UpperAndLowerHalf());
        Assert.Equal(0.25f, _loudest, 0.04f);
        Step(30);
        Assert.False(_player.IsPlaying);
        Assert.Equal(["prepared", "ended"], _seen);
    }

    [Fact]
    public void A_silent_film_loops_until_it_is_stopped()
    {
        (_player.Url, _player.Loop) = (MakeFilm(), true);
        _player.Play();
        Step(135);
        Assert.True(_player.IsPlaying);
        Assert.Equal(SKColors.Red, UpperAndLowerHalf().Lower);
        _player.Stop();
        Step(5);
        Assert.Equal(["prepared"], _seen);
    }

    [Theory]
    [InlineData("{0}/missing.webm", "ffmpeg")]
    [InlineData("{0}/text.webm", "ffmpeg")]
    [InlineData("concat:{0}/film.mkv", "ffmpeg")]        // an address is a file, never an order to the decoder
    [InlineData("{0}/film.mkv", "no-such-program")]
    public void What_cannot_be_played_fails_once_and_says_so(string address, string program)
    {
        MakeFilm();
        File.WriteAllText($"{_folder}/text.webm", "no film");
        (_player.Url, FilmDecoder.Program) = (address.Replace("{0}", _folder, StringComparison.Ordinal), program);
        _player.Play();
        Step(5);
        Assert.False(_player.IsPlaying);
        Assert.Equal(["failed"], _seen);
        Assert.Single(Warnings);
    }

    private static (SKColor Upper, SKColor Lower) UpperAndLowerHalf()
    {
        using var picture = Snapshot.Take(0.1f);
        return (picture.GetPixel(36, 30), picture.GetPixel(36, 100));
    }

    /// <summary>One second, white above; below it is red, and blue after half of the time.</summary>
    private string MakeFilm(params string[] sound)
    {
        const string Pictures = "color=s=32x48:r=10:d=1,format=gbrp,geq=r='255*max(lt(Y,24),lt(T,0.45))':g='255*lt(Y,24)':b='255*max(lt(Y,24),gt(T,0.45))'";
        string file = $"{_folder}/film.mkv";
        using var encoder = Process.Start("ffmpeg", ["-nostdin", "-v", "error", "-f", "lavfi", "-i", Pictures, .. sound, "-c:v", "png", "-c:a", "pcm_s16le", file]);
        encoder.WaitForExit();
        return file;
    }

    private void Hear(ReadOnlySpan<float> mix)
    {
        foreach (float sample in mix) _loudest = Math.Max(_loudest, sample);
    }
}
