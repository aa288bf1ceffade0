using System.Buffers.Binary;
using NVorbis;

namespace QvEngine.Audio;

/// <summary>
/// Music that is packed to a tenth of its size, and unpacked while it plays. The file knows its length to the sample, so a loop has no gap.
/// </summary>
internal sealed record VorbisFile(string Path, int Rate, int Channels, int Frames) : SoundFile(Path, Rate, Channels, Frames)
{
    public const string Ending = ".ogg";

    /// <summary>How many samples are best unpacked at once.</summary>
    public const int PartLength = 8192;

    private const int HeadLength = 44;
    private const int LongestPage = 65307;
    private const int EndsStream = 4;

    /// <inheritdoc cref="SoundFile.Open" />
    public static VorbisFile OpenVorbis(string path)
    {
        using var stream = File.OpenRead(path);
        Span<byte> head = stackalloc byte[HeadLength];
        if (stream.ReadAtLeast(head, HeadLength, throwOnEndOfStream: false) < HeadLength || !head.StartsWith("OggS"u8) || !head[29..35].SequenceEqual("vorbis"u8))
            throw new InvalidDataException("it is no Vorbis file");
        int channels = head[39], rate = BinaryPrimitives.ReadInt32LittleEndian(head[40..]);
        if (channels is not (1 or 2) || rate <= 0) throw new InvalidDataException("only one or two channels can be played");

        // The last page counts all samples up to its own.
        byte[] tail = new byte[Math.Min(stream.Length, LongestPage)];
        stream.Position = stream.Length - tail.Length;
        stream.ReadExactly(tail);
        var page = tail.AsSpan(tail.AsSpan().LastIndexOf("OggS"u8));
        long frames = page.Length >= 14 && (page[5] & EndsStream) != 0 ? BinaryPrimitives.ReadInt64LittleEndian(page[6..]) : 0;
        return frames is > 0 and < int.MaxValue / 2 ? new VorbisFile(path, rate, channels, (int)frames) : throw new InvalidDataException("its end is missing");
    }

    /// <summary>Unpacks the next samples, as many as fit into the part at most, and says how many they were.</summary>
    /// <exception cref="InvalidDataException">There are no more.</exception>
    public static int Read(VorbisReader reader, float[] part, Span<short> samples)
    {
        int count = reader.ReadSamples(part, 0, Math.Min(part.Length, samples.Length));
        if (count == 0) throw new InvalidDataException("it ends too soon");
        for (int i = 0; i < count; i++) samples[i] = (short)MathF.Round(part[i] * short.MaxValue);
        return count;
    }

    public override short[] ReadSamples()
    {
        short[] samples = new short[Frames * Channels];
        float[] part = new float[PartLength];
        using var reader = new VorbisReader(Path);
        for (int at = 0; at < samples.Length;) at += Read(reader, part, samples.AsSpan(at));
        return samples;
    }
}
