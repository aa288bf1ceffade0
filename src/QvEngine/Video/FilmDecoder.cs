using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using QvEngine.Audio;
using SkiaSharp;

namespace QvEngine.Video;

/// <summary>
/// Lets the ffmpeg program decode a film, on a thread of its own: first all of the sound, then the pictures, a few ahead of the one that is
/// shown. The pictures come as BMP files, whose heads say how large they are.
/// </summary>
internal sealed class FilmDecoder : IDisposable
{
    public const int PicturesPerSecond = 30;

    private const int PicturesAhead = 6;
    private const int HeadLength = 54;

    private readonly BlockingCollection<SKImage> _pictures = new(PicturesAhead);
    private readonly CancellationTokenSource _stop = new();
    private readonly string _address;
    private readonly bool _loops;

    public FilmDecoder(string address, bool loops)
    {
        (_address, _loops) = (address, loops);
        new Thread(Run) { IsBackground = true, Name = "film" }.Start();
    }

    /// <summary>The program that decodes.</summary>
    public static string Program { get; set; } = "ffmpeg";

    /// <summary>Known before the first picture; null for a silent film.</summary>
    public AudioClip? Sound { get; private set; }

    /// <summary>Why the pictures ended early. Known when <see cref="HasEnded"/>.</summary>
    public string? Fault { get; private set; }

    /// <summary>The last picture was taken.</summary>
    public bool HasEnded => _pictures.IsCompleted;

    /// <summary>The next picture, which the caller disposes, or null when none came in that time.</summary>
    public SKImage? Take(TimeSpan patience) => _pictures.TryTake(out var picture, patience) ? picture : null;

    public void Dispose()
    {
        _stop.Cancel();
        while (_pictures.TryTake(out var picture)) picture.Dispose();
    }

    private void Run()
    {
        try
        {
            // It fails for a film without sound. Whatever else is wrong fails again with the pictures.
            Decode([], ["-vn", "-ac", "2", "-ar", $"{Mixer.Rate}", "-f", "s16le"], ReadSound);
            Fault = Decode(_loops ? ["-stream_loop", "-1"] : [],
                ["-an", "-vf", $"fps={PicturesPerSecond},vflip", "-c:v", "bmp", "-pix_fmt", "bgra", "-f", "image2pipe"], ReadPictures);
        }
        catch (Exception fault) when (fault is Win32Exception or IOException or OperationCanceledException)
        {
            Fault = fault.Message;
        }
        finally
        {
            _pictures.CompleteAdding();
        }
    }

    /// <returns>The program's complaint when it failed.</returns>
    private string? Decode(string[] reading, string[] writing, Action<Stream> read)
    {
        // An address comes from data: it may name a file or a web page, but none of the program's other ways to get at things.
        bool isWeb = Uri.TryCreate(_address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https";
        string[] source = isWeb ? ["-protocol_whitelist", "http,https,tcp,tls", "-i", _address] : ["-protocol_whitelist", "file", "-i", "file:" + _address];
        var start = new ProcessStartInfo(Program, ["-nostdin", "-v", "error", .. reading, .. source, .. writing, "pipe:1"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        _stop.Token.ThrowIfCancellationRequested();
        using var process = Process.Start(start)!;
        using var output = process.StandardOutput;
        using var stopping = _stop.Token.Register(process.Kill);
        string complaint = "";
        process.ErrorDataReceived += (_, line) => complaint = line.Data ?? complaint;
        process.BeginErrorReadLine();
        try
        {
            read(output.BaseStream);
        }
        catch
        {
            process.Kill();
            throw;
        }

        process.WaitForExit();
        return process.ExitCode == 0 ? null : complaint;
    }

    private void ReadSound(Stream pipe)
    {
        using var all = new MemoryStream();
        pipe.CopyTo(all);
        var samples = MemoryMarshal.Cast<byte, short>(all.GetBuffer().AsSpan(0, (int)all.Length));
        if (samples.Length >= 2) Sound = new AudioClip("film", samples.ToArray(), Mixer.Rate, channels: 2);
    }

    private void ReadPictures(Stream pipe)
    {
        Span<byte> head = stackalloc byte[HeadLength];
        while (pipe.ReadAtLeast(head, HeadLength, throwOnEndOfStream: false) == HeadLength)
        {
            int width = BinaryPrimitives.ReadInt32LittleEndian(head[18..]), height = BinaryPrimitives.ReadInt32LittleEndian(head[22..]);
            using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            pipe.ReadExactly(bitmap.GetPixelSpan());
            bitmap.SetImmutable();
            _pictures.Add(SKImage.FromBitmap(bitmap), _stop.Token);
        }
    }
}
