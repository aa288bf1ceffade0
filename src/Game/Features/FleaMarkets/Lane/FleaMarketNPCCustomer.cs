using System.Numerics;
using Game.Services.Assets;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>Somebody who comes to buy.</summary>
public sealed class FleaMarketNPCCustomer : FleaMarketNPCBase
{
    private const float SecondsOfPatience = 3;

    [Bind] private GameObject _trFXCoin;
    [Bind] private Transform _rtCommunicationEffect;

    private DelayedCall? _impatience;

    [NotInLayout]
    public int CustomerMetaId { get; private set; }

    /// <summary>While they read the commission board, nobody calls them into the queue.</summary>
    [NotInLayout]
    public bool IsWaitClearProcess { get; set; }

    public void SetSkeletonData(FleaMarketCustomerData customer)
    {
        CustomerMetaId = customer.Id;
        GameUtils.SetFleaMarketCustomerSpine(Figure, customer.ResourceName ?? "", Figure.Transform.Scale.X);
    }

    public void Initialize()
    {
        ClearProcess();
        IsWaitClearProcess = false;
        _trFXCoin.SetActive(false);
        LookLeft();
    }

    /// <summary>Who stands around for long gets restless.</summary>
    public override void PlayAnimation(ActType act, bool loops = true, Action? done = null)
    {
        base.PlayAnimation(act, loops, done);
        ShowCommunicationEffect(act);
        _impatience?.Cancel();
        if (act == ActType.Idle) _impatience = CallLater(SecondsOfPatience, () => PlayAnimation(ActType.Wait, false, () => PlayAnimation(ActType.Idle)));
    }

    /// <summary>Says something over the counter, and pays.</summary>
    public void AddTalkProcess(string key, float seconds) => AddTalkProcess(LocalText.GetScriptString(key), ActType.Talk, seconds, ShowFxCoin);

    /// <summary>Reads a note on the board aloud.</summary>
    public void AddCommissionTalkProcess(string key, float seconds, Action nextAction) =>
        AddTalkProcess(LocalText.GetScriptString(key), ActType.Commission, seconds, nextAction);

    protected override void OnHidden() => _impatience?.Cancel();

    /// <summary>Words fly to the left over the counter, and to the right at the board.</summary>
    private void ShowCommunicationEffect(ActType act)
    {
        _rtCommunicationEffect.GameObject.SetActive(act is ActType.Talk or ActType.Commission);
        float side = act == ActType.Commission ? 1 : -1;
        _rtCommunicationEffect.AnchoredPosition = _rtCommunicationEffect.AnchoredPosition with { X = side * MathF.Abs(_rtCommunicationEffect.AnchoredPosition.X) };
        _rtCommunicationEffect.Scale = new Vector2(-side, 1);
    }

    private void ShowFxCoin()
    {
        _trFXCoin.SetActive(false);
        _trFXCoin.SetActive(true);
    }
}
