using QvApiModels.InGameVerifier;

namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/attendance/.</summary>
public sealed class AttendanceSeedResponse
{
    public uint Seed { get; set; }
    public List<InGameStep>? Steps { get; set; }
    public int BlockCount { get; set; }
    public int RemainCount { get; set; }
}
