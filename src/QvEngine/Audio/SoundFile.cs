namespace QvEngine.Audio;

/// <summary>A file of 16-bit samples in one or two channels, known by its head; the samples stay on the disk until they are asked for.</summary>
internal abstract record SoundFile(string Path, int Rate, int Channels, int Frames)
{
    /// <exception cref="InvalidDataException">It is another kind of file, or a part of it is missing.</exception>
    public static SoundFile Open(string path) => System.IO.Path.GetExtension(path) switch
    {
        VorbisFile.Ending => VorbisFile.OpenVorbis(path),
        PackedFile.Ending => PackedFile.OpenPacked(path),
        _ => WaveFile.OpenWave(path),
    };

    /// <summary>The samples, for as long as the game runs, once somebody has heard them. All paths that lead to the file share them.</summary>
    public short[]? Kept { get; set; }

    public abstract short[] ReadSamples();
}
