using System.Diagnostics;
using QvEngine.Video;

namespace ContentBuilder.Sounds;

/// <summary>Lets the ffmpeg program pack music to a tenth of its size.</summary>
internal static class VorbisWriter
{
    public static void Write(byte[] wave, string file)
    {
        string part = file + ".part";
        string[] arguments =
        [
            "-y", "-v", "error", "-f", "wav", "-i", "pipe:0", "-c:a", "libvorbis", "-q:a", "3",
            "-fflags", "+bitexact", "-flags:a", "+bitexact", "-f", "ogg", part,
        ];
        try
        {
            using var encoder = Process.Start(new ProcessStartInfo(FilmDecoder.Program, arguments) { RedirectStandardInput = true })!;
            using (var pipe = encoder.StandardInput.BaseStream) pipe.Write(wave);
            encoder.WaitForExit();
            if (encoder.ExitCode != 0) throw new IOException($"{FilmDecoder.Program} could not write {file}; it says why above.");
            File.Move(part, file, overwrite: true);
        }
        finally
        {
            File.Delete(part);
        }
    }
}
