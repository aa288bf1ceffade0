using QvApiModels.InGameVerifier;

namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/attendance/.</summary>
public sealed class AttendanceSeedResponse
{
    public uint Seed { get; set; }

    /// <summary>Today's moves so far, which the client plays again.</summary>
    public List<InGameStep>? Steps { get; set; }

    public int BlockCount { get; set; }

    /// <summary>How many are left.</summary>
    public int RemainCount { get; set; }
}
