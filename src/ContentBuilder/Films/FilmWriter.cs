/*
 * Turns a film into a WebM file. Write puts the sound into a temporary file, starts the encoder,
 * and streams raw pictures into its input through WritePictures, which draws one batch while the
 * batch before it is being sent. The result is built beside the target and takes its name only
 * once the encoder has succeeded.
 */
using System.Diagnostics;
using QvEngine.Video;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>Draws a film's pictures on all cores and hands them to the ffmpeg program, which makes a WebM file of them and the sound.</summary>
internal static class FilmWriter
{
    private const int PicturesAtOnce = 16;

    public static bool IsPossible => (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
        .Any(static folder => File.Exists(Path.Combine(folder, FilmDecoder.Program + (OperatingSystem.IsWindows() ? ".exe" : ""))));

    public static void Write(Film film, byte[] wave, string file)
    {
        string sound = file + ".wav", part = file + ".part";
        File.WriteAllBytes(sound, wave);
        try
        {
            string[] arguments =
            [
                "-y", "-v", "error", "-f", "rawvideo", "-pix_fmt", "bgra", "-s", $"{Shot.Width}x{Shot.Height}", "-r", $"{FilmDecoder.PicturesPerSecond}", "-i", "pipe:0",
                "-i", sound, "-t", $"{film.Seconds}", "-pix_fmt", "yuv420p", "-c:v", "libvpx", "-threads", "1", "-deadline", "realtime", "-cpu-used", "-10", "-b:v", "4M", "-qmax", "24",
                "-c:a", "libvorbis", "-q:a", "5", "-fflags", "+bitexact", "-flags:a", "+bitexact", "-flags:v", "+bitexact", "-f", "webm", part,
            ];
            using var encoder = Process.Start(new ProcessStartInfo(FilmDecoder.Program, arguments) { RedirectStandardInput = true })!;
            // Closing the pipe tells the encoder that no more pictures come. It must happen before
            // WaitForExit, or both sides would wait for ever.
            using (var pipe = encoder.StandardInput.BaseStream) WritePictures(film, pipe);
            encoder.WaitForExit();
            if (encoder.ExitCode != 0) throw new IOException($"{FilmDecoder.Program} could not write {file}; it says why above.");
            File.Move(part, file, overwrite: true);
        }
        finally
        {
            // Runs on failure too; File.Delete accepts a file that is already gone, as the part is
            // after a successful move.
            File.Delete(sound);
            File.Delete(part);
        }
    }

    private static void WritePictures(Film film, Stream pipe)
    {
        var (drawn, ready) = (NewPictures(), NewPictures());
        int waiting = 0;
        foreach (int[] numbers in Enumerable.Range(0, (int)(film.Seconds * FilmDecoder.PicturesPerSecond)).Chunk(PicturesAtOnce))
        {
            // While the encoder takes the last ones, the next ones are drawn.
            var (next, last, count) = (drawn, ready, waiting);
            // Job 0 alone writes to the pipe, which keeps the pictures in order; the others draw
            // one picture each. With 40 pictures the batches are 16, 16 and 8: the first round
            // sends nothing, the third sends the second 16.
            Cores.Share(1 + numbers.Length, i =>
            {
                if (i == 0) Send(last.AsSpan(0, count), pipe);
                else film.Draw(next[i - 1].Canvas, (float)numbers[i - 1] / FilmDecoder.PicturesPerSecond);
            });
            (drawn, ready, waiting) = (last, next, numbers.Length);
        }

        // The last batch, 8 in that example, has no later round to send it.
        Send(ready.AsSpan(0, waiting), pipe);
        foreach (var picture in drawn.Concat(ready)) picture.Dispose();
    }

    private static SKSurface[] NewPictures() => [.. Enumerable.Range(0, PicturesAtOnce).Select(static _ => Shot.NewPicture())];

    private static void Send(ReadOnlySpan<SKSurface> pictures, Stream pipe)
    {
        foreach (var picture in pictures)
        {
            using var pixels = picture.PeekPixels();
            pipe.Write(pixels.GetPixelSpan());
        }
    }
}
