using System.Runtime.InteropServices;

namespace QvEngine.Audio;

/// <summary>
/// Finds out whether PulseAudio answers, or the server that speaks for it. One that hangs still lets everybody in and then says nothing for half
/// a minute or longer.
/// </summary>
internal static unsafe partial class SoundServer
{
    private const string Library = "libpulse-simple.so.0";
    private const int Playback = 1;
    private const int TimedOut = 8;

    /// <summary>Returns when the server has answered, or at once where there is none. The frame's thread must not wait for that.</summary>
    public static void AwaitAnswer()
    {
        if (!NativeLibrary.TryLoad(Library, out _)) return;
        var format = new Format { Kind = 3, Rate = Mixer.Rate, Channels = 2 };
        int error = TimedOut;
        while (error == TimedOut)
        {
            error = 0;
            nint line = Open(null, "Game", Playback, null, "Sound", &format, null, null, &error);
            if (line == 0) continue;
            Close(line);
            return;
        }
    }

    [LibraryImport(Library, EntryPoint = "pa_simple_new", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string? server, string program, int direction, string? device, string stream, Format* format, void* map, void* buffer, int* error);

    [LibraryImport(Library, EntryPoint = "pa_simple_free")]
    private static partial void Close(nint line);

    private struct Format
    {
        public int Kind;
        public uint Rate;
        public byte Channels;
    }
}
