namespace Game.Features.FleaMarkets.Lane;

/// <summary>One of the things that somebody on the lane does one after the other.</summary>
internal abstract class FleaMarketNPCActionProcess(FleaMarketNPCBase actor, Action? nextAction)
{
    protected FleaMarketNPCBase Actor => actor;

    public abstract void StartProcess();

    /// <summary>Once a frame. Returns whether it is done.</summary>
    public abstract bool UpdateProcess();

    public virtual void EndProcess() => nextAction?.Invoke();
}
