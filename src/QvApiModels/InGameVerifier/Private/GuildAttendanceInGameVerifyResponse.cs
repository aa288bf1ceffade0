/*
 * Adds to the inherited Verified whether the game is done, two block counts to set against each
 * other, and an error code.
 */
using QvApiModels.ErrorCodes;

namespace QvApiModels.InGameVerifier.Private;

/// <summary>The verification service's answer to another service.</summary>
public sealed class GuildAttendanceInGameVerifyResponse : InGameVerifyResponse
{
    public bool IsDone { get; set; }
    public int RequestDestroyBlocks { get; set; }
    public int DestroyBlocks { get; set; }
    public InGameVerifyErrorCode ErrorCode { get; set; }

    /// <summary>
    /// The members to print are named by hand, the inherited Verified among them, so a new property
    /// has to be added to this list too.
    /// </summary>
    public override string ToString() => TextForm.WithBlanks(
        this, nameof(IsDone), nameof(Verified), nameof(RequestDestroyBlocks), nameof(DestroyBlocks), nameof(ErrorCode));
}
