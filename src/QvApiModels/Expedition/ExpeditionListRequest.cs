namespace QvApiModels.Expedition;

/// <summary>Empty. The slots are read without a body.</summary>
public sealed class ExpeditionListRequest;
