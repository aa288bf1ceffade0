using System.Runtime.InteropServices;

namespace QvEngine.Audio;

/// <summary>A WAV file: large, and read at once.</summary>
internal sealed record WaveFile(string Path, int Rate, int Channels, int Frames, long Start) : SoundFile(Path, Rate, Channels, Frames)
{
    private const int WholeNumbers = 1;

    /// <inheritdoc cref="SoundFile.Open" />
    public static WaveFile OpenWave(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        var stream = reader.BaseStream;
        if (stream.Length < 12 || !reader.ReadBytes(12).AsSpan().EndsWith("WAVE"u8)) throw new InvalidDataException("it is no WAV file");
        int rate = 0, channels = 0;
        while (stream.Length - stream.Position >= 8)
        {
            byte[] kind = reader.ReadBytes(4);
            long size = reader.ReadUInt32(), start = stream.Position;
            if (start + size > stream.Length) throw new InvalidDataException("its end is missing");
            if (kind.AsSpan().SequenceEqual("fmt "u8)) (rate, channels) = ReadFormat(reader);
            if (kind.AsSpan().SequenceEqual("data"u8) && channels > 0 && size >= channels * sizeof(short))
                return new WaveFile(path, rate, channels, (int)(size / (channels * sizeof(short))), start);
            stream.Position = start + size + (size & 1);
        }

        throw new InvalidDataException("it has no samples");
    }

    public static byte[] Encode(ReadOnlySpan<short> samples, int rate, int channels)
    {
        var data = MemoryMarshal.AsBytes(samples);
        byte[] file = new byte[44 + data.Length];
        using var writer = new BinaryWriter(new MemoryStream(file));
        writer.Write("RIFF"u8);
        writer.Write(file.Length - 8);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)WholeNumbers);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * channels * sizeof(short));
        writer.Write((short)(channels * sizeof(short)));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(data.Length);
        writer.Write(data);
        return file;
    }

    public override short[] ReadSamples()
    {
        short[] samples = GC.AllocateUninitializedArray<short>(Frames * Channels);
        using var stream = File.OpenRead(Path);
        stream.Position = Start;
        stream.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return samples;
    }

    private static (int Rate, int Channels) ReadFormat(BinaryReader reader)
    {
        int format = reader.ReadInt16(), channels = reader.ReadInt16(), rate = reader.ReadInt32();
        reader.BaseStream.Position += 6;
        if (format != WholeNumbers || reader.ReadInt16() != 16 || channels is not (1 or 2) || rate <= 0)
            throw new InvalidDataException("only 16-bit samples in one or two channels can be played");
        return (rate, channels);
    }
}
