using NVorbis;

namespace QvEngine.Audio;

/// <summary>
/// Music that is unpacked while it plays, so that only its next seconds lie in memory. Its end is followed by its beginning without a gap;
/// whoever plays it knows when to stop. Frames are counted from where it began, round after round.
/// </summary>
/// <param name="file">What plays.</param>
/// <param name="start">The frame of the file with which it begins.</param>
internal sealed class MusicStream(VorbisFile file, int start) : IThreadPoolWorkItem
{
    /// <summary>How many frames lie in memory: a power of 2, and four seconds, after which no other thread was ever too busy.</summary>
    private const int Length = 1 << 17;

    private readonly Lock _reading = new();
    private readonly short[] _ring = new short[Length * file.Channels];
    private readonly float[] _part = new float[VorbisFile.PartLength];
    private VorbisReader? _reader;
    private int _place;
    private long _end;
    private long _passed;
    private volatile bool _isQueued;
    private volatile bool _isClosed;

    /// <summary>Its file can no longer be read.</summary>
    public bool IsBroken { get; private set; }

    /// <summary>The samples of frame n stand where <see cref="IndexOf"/> says.</summary>
    public short[] Samples => _ring;

    /// <summary>With how many frames in hand it should begin to play.</summary>
    public static int Lead => Length / 8;

    public int IndexOf(long frame) => (int)(frame & (Length - 1)) * file.Channels;

    /// <summary>Whether all frames before this one have come.</summary>
    public bool Has(long end) => Volatile.Read(ref _end) >= end;

    /// <summary>All frames before this one were played: others may take their place.</summary>
    public void Pass(long frame)
    {
        Volatile.Write(ref _passed, frame);
        if (Volatile.Read(ref _end) - frame < Length / 2) Begin();
    }

    /// <summary>Lets another thread read on.</summary>
    public void Begin()
    {
        if (_isQueued || IsBroken) return;
        _isQueued = true;
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    public void Close()
    {
        _isClosed = true;
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    /// <summary>Reads as much as there is room for.</summary>
    public void Execute()
    {
        using var turn = _reading.EnterScope();
        _isQueued = false;
        try
        {
            while (!_isClosed && !IsBroken && _end + (_part.Length / file.Channels) <= Volatile.Read(ref _passed) + Length) ReadPart();
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException or ArgumentException or InvalidOperationException)
        {
            Log.Warning($"The sound {file.Path} cannot be read: {fault.Message}");
            IsBroken = true;
        }

        if (_isClosed || IsBroken) LeaveFile();
    }

    private void ReadPart()
    {
        if (_reader is null) OpenFile();
        int at = IndexOf(_end), most = Math.Min(_ring.Length - at, (file.Frames - _place) * file.Channels);
        int count = VorbisFile.Read(_reader!, _part, _ring.AsSpan(at, Math.Min(most, _part.Length))) / file.Channels;
        _place += count;
        if (_place == file.Frames) LeaveFile();
        Volatile.Write(ref _end, _end + count);
    }

    private void OpenFile()
    {
        _reader = new VorbisReader(file.Path);

        // Only the first round can begin later. To unpack what lies before is exact, and takes a blink.
        if (_end > 0) return;
        while (_place < start) _place += VorbisFile.Read(_reader, _part, _ring.AsSpan(0, Math.Min(_part.Length, (start - _place) * file.Channels))) / file.Channels;
    }

    private void LeaveFile()
    {
        _reader?.Dispose();
        (_reader, _place) = (null, 0);
    }
}
