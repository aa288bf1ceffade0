using QvApiModels.InGameVerifier;

namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/attendance/step.</summary>
public sealed class AttendanceStepRequest
{
    public InGameVerificationLog? Log { get; set; }
}
