namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/start.</summary>
public sealed class ExpeditionStartRequest
{
    public int SlotId { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public List<int>? HelperIds { get; set; }
}
