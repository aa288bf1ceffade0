using Game.Services.Texts;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>Whoever stands behind the counter, wakes when the stall opens, and is tired out when all is sold.</summary>
public sealed class FleaMarketNPCShopKeeper : FleaMarketNPCBase
{
    private const string RestMin = "Flea_Market_Customer_Seller_Animation_Second_Range_Min";
    private const string RestMax = "Flea_Market_Customer_Seller_Animation_Second_Range_Max";

    [Bind] private GameObject _goTalkFx;

    private ActType _type;
    private DelayedCall? _randomAct;

    public override void PlayAnimation(ActType act, bool loops = true, Action? done = null)
    {
        base.PlayAnimation(act, loops, done);
        _type = act;
        _goTalkFx.SetActive(act == ActType.Talk);
        if (_randomAct is not { IsWaiting: true }) _randomAct = CallLater(RandomSeconds(RestMin, RestMax), DoSomething);
        ShowMessage(act switch
        {
            ActType.Exhausted => LocalText.GetString("Fleamarket_Close_Dialogue"),
            ActType.Solicit => LocalText.GetString($"Fleamarket_Call_{DataManager.FleaMarket.MainStall?.Id}"),
            _ => "",
        });
    }

    public void PlayTalkAnimation()
    {
        if (_type is ActType.Idle or ActType.Solicit or ActType.Bored) PlayAnimation(ActType.Talk);
    }

    public void ResetTalkAnimation()
    {
        if (_type == ActType.Talk) PlayAnimation(ActType.Idle);
    }

    /// <summary>A whole number of seconds between two constants of the tables, the upper one excluded.</summary>
    internal static int RandomSeconds(string min, string max) =>
        Chance.Range(MetaTableManager.ConstantRepository.GetInt(min), MetaTableManager.ConstantRepository.GetInt(max));

    protected override void OnHidden() => _randomAct?.Cancel();

    /// <summary>Calls for customers, or yawns for want of them, unless there is something to do.</summary>
    private void DoSomething()
    {
        if (_type == ActType.Idle) PlayAnimation(Chance.Range(0, 2) == 0 ? ActType.Solicit : ActType.Bored, false, () => PlayAnimation(ActType.Idle));
    }
}
