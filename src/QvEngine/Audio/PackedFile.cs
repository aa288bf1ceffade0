using System.Buffers;
using System.Buffers.Binary;
using System.IO.Compression;

namespace QvEngine.Audio;

/// <summary>
/// A short sound in less than half its size, without loss and unpacked at once: each sample says only how far it lies from where the last two
/// pointed, the right channel how it differs from the left.
/// </summary>
internal sealed record PackedFile(string Path, int Rate, int Channels, int Frames) : SoundFile(Path, Rate, Channels, Frames)
{
    public const string Ending = ".snd";

    private const int HeadLength = 12;

    /// <inheritdoc cref="SoundFile.Open" />
    public static PackedFile OpenPacked(string path)
    {
        using var stream = File.OpenRead(path);
        Span<byte> head = stackalloc byte[HeadLength];
        if (stream.ReadAtLeast(head, HeadLength, throwOnEndOfStream: false) < HeadLength || !head.StartsWith("snd"u8) || head[3] is not (1 or 2))
            throw new InvalidDataException("it is no packed sound");
        return new PackedFile(path, BinaryPrimitives.ReadInt32LittleEndian(head[4..]), head[3], BinaryPrimitives.ReadInt32LittleEndian(head[8..]));
    }

    public static byte[] Encode(ReadOnlySpan<short> samples, int rate, int channels)
    {
        byte[] bytes = new byte[samples.Length * 2];
        Span<short> last = stackalloc short[channels], slope = stackalloc short[channels];
        for (int i = 0; i < samples.Length; i++)
        {
            int channel = i % channels;
            short sample = (short)(channel == 0 ? samples[i] : samples[i] - samples[i - 1]), rise = (short)(sample - last[channel]);
            short bend = (short)(rise - slope[channel]);
            (last[channel], slope[channel]) = (sample, rise);

            // Small numbers of either sign become small ones, and their upper halves a long row of zeros.
            int folded = (bend << 1) ^ (bend >> 15);
            (bytes[i], bytes[samples.Length + i]) = ((byte)(folded >> 8), (byte)folded);
        }

        using var file = new MemoryStream();
        Span<byte> head = [(byte)'s', (byte)'n', (byte)'d', (byte)channels, 0, 0, 0, 0, 0, 0, 0, 0];
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[8..], samples.Length / channels);
        file.Write(head);
        using (var packer = new ZLibStream(file, CompressionLevel.SmallestSize)) packer.Write(bytes);
        return file.ToArray();
    }

    public override short[] ReadSamples()
    {
        short[] samples = new short[Frames * Channels];
        byte[] bytes = ArrayPool<byte>.Shared.Rent(samples.Length * 2);
        using (var file = File.OpenRead(Path))
        {
            file.Position = HeadLength;
            using var unpacker = new ZLibStream(file, CompressionMode.Decompress);
            unpacker.ReadExactly(bytes, 0, samples.Length * 2);
        }

        Span<short> last = stackalloc short[Channels], slope = stackalloc short[Channels];
        for (int i = 0; i < samples.Length; i++)
        {
            int channel = i % Channels, folded = (bytes[i] << 8) | bytes[samples.Length + i];
            slope[channel] += (short)((folded >> 1) ^ -(folded & 1));
            last[channel] += slope[channel];
            samples[i] = (short)(channel == 0 ? last[channel] : last[channel] + samples[i - 1]);
        }

        ArrayPool<byte>.Shared.Return(bytes);
        return samples;
    }
}
