namespace QvApiModels.Member;

/// <summary>The body of POST /member/vesk/user/forward.</summary>
public sealed class VeskMappingUserForwardRequest : VeskMappingUserSwapRequest;
