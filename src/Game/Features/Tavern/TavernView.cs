using Game.Ui;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>What is seen of a call above its price.</summary>
public abstract class TavernView : ContentViewBase
{
    protected TavernSwipeContent? Calls { get; private set; }

    protected TavernPack? Pack { get; private set; }

    /// <summary>Whether this call stands in the view. The others rest.</summary>
    [NotInLayout]
    public bool IsInSight { get; private set; }

    public void Show(TavernSwipeContent calls, TavernPack pack)
    {
        (Calls, Pack) = (calls, pack);
        OnPack(pack);
    }

    public void SetInSight(bool isInSight) => IsInSight = isInSight;

    /// <summary>The player's choice or purse has changed.</summary>
    public virtual void UpdateView() { }

    /// <summary>The call is known.</summary>
    protected virtual void OnPack(TavernPack pack) { }
}
