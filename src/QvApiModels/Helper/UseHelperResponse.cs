namespace QvApiModels.Helper;

/// <summary>The empty answer to <see cref="UseHelperRequest"/>.</summary>
public sealed class UseHelperResponse;
