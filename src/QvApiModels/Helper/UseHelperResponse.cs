namespace QvApiModels.Helper;

public sealed class UseHelperResponse;
