using QvApiModels.InGameVerifier;

namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/attendance/step.</summary>
public sealed class AttendanceStepResponse
{
    public List<InGameStep>? Steps { get; set; }
    public int BlockCount { get; set; }

    /// <summary>How many are left.</summary>
    public int RemainCount { get; set; }
}
