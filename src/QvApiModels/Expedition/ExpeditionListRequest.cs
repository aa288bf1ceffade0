namespace QvApiModels.Expedition;

public sealed class ExpeditionListRequest;
