/*
 * Stages the sale on the lane: the stall and its sign, the shopkeeper, the boxes and the
 * customers. Showing the view calls StartSales and hiding it calls StopSales, so each showing is
 * set up afresh from the clock. From then on two routines run side by side: one sleeps until the
 * sale's next state and adjusts the scene, the other brings customers and reads the SaleState that
 * the first one keeps up to date.
 */
using System.Collections;
using Game.Services;
using Game.Ui;
using QvEngine;
using QvEngine.Layouts;
using static Game.Features.FleaMarkets.Lane.FleaMarketNPCBase;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>Plays what happens at the open stall, by the time since it opened. It only shows: what is earned is the server's business.</summary>
public sealed partial class FleaMarketSaleActionController : ContentViewBase
{
    [Bind] private GameObject _goView;
    [Bind] private GameObject _goEmpty;
    [Bind] private GameObject[] _boxes = [];
    [Bind] private FleaMarketActionTemplate _actionTemplate;
    [Bind] private FleaMarketNPCShopKeeper _shopKeeper;
    [Bind] private Transform _trSalePosition;
    [Bind] private Transform _trClosedPosition;
    [Bind] private Transform _trSaleSign;

    [NotInLayout]
    public FleaMarketSaleState SaleState { get; private set; }

    /// <summary>Another stall, another sale, or the first one.</summary>
    public void OnReStartSales()
    {
        // A hidden lane needs no restart, since OnShown reads the state anew.
        if (!IsActiveAndEnabled) return;
        StopSales();
        StartSales();
    }

    protected override void OnShown() => StartSales();

    protected override void OnHidden() => StopSales();

    /// <summary>
    /// Empty unless there is both a sale and a main stall.
    /// </summary>
    private static FleaMarketSaleState GetPhaseNow() => DataManager.FleaMarket is { AutoCollection: { } sale, MainStall: not null }
        ? sale.GetState(Util.GetCurrentTimeStampMilliseconds())
        : FleaMarketSaleState.Empty;

    private void StartSales()
    {
        SaleState = GetPhaseNow();
        bool isEmpty = SaleState == FleaMarketSaleState.Empty;
        _goView.SetActive(!isEmpty);
        _goEmpty.SetActive(isEmpty);
        if (!isEmpty && DataManager.FleaMarket.MainStall is { } stall && MetaTableManager.FleaMarketStallRepository.Get(stall.Id) is { } row)
            _actionTemplate.SetStall(MetaTableManager.FleaMarketStallLvRepository.GetLvData(row.StallLvGroupNum, stall.Level)?.ResourceName ?? "");
        StartRoutine(Co_SaleStateAction());
        // The state routine's first pass clears the shopkeeper's steps, so the steps of OpenStall
        // have to be queued after it.
        if (SaleState == FleaMarketSaleState.WaitCustomer) OpenStall();
        if (isEmpty || SaleState == FleaMarketSaleState.Closed) return;
        // Compares by the order of the enum, so its states must stay in the order of the sale.
        // Early on nobody is there yet.
        if (SaleState > FleaMarketSaleState.Under_1m) WelcomeThoseWhoWait();
        StartRoutine(Co_CheckCurrentCustomersAndCreate());
    }

    /// <summary>
    /// Routines stop first, so that none brings in a customer after the lane is cleared.
    /// </summary>
    private void StopSales()
    {
        StopAllRoutines();
        ResetCustomers();
        _shopKeeper.ClearProcess();
    }

    /// <summary>Looks again whenever the sale comes to its next state, until the till is full.</summary>
    private IEnumerator Co_SaleStateAction()
    {
        while (true)
        {
            SaleState = GetPhaseNow();
            // Shows at most one box: the first in Under_30p, the second in the state after it, and
            // so on. The boxes must follow the order of the enum.
            for (int i = 0; i < _boxes.Length; i++) _boxes[i].SetActive(SaleState == FleaMarketSaleState.Under_30p + i);
            UpdateShopKeeperAct();
            if (SaleState.IsSelling()) _actionTemplate.ShowSign(true);
            if (SaleState == FleaMarketSaleState.Closed)
            {
                _actionTemplate.TurnSign(false);
                // Sends everyone away at once, even whoever is being served. The other routine
                // goes on but adds nobody, as it checks IsSelling.
                ResetCustomers();
            }

            if (SaleState is FleaMarketSaleState.Empty or FleaMarketSaleState.Closed || DataManager.FleaMarket.AutoCollection is not { } sale) yield break;
            long now = Util.GetCurrentTimeStampMilliseconds();
            // Rounded up to whole milliseconds, so 2500.4 becomes 2501 and the routine does not
            // wake just before the state changes.
            yield return Util.Until(now + (long)MathF.Ceiling(sale.GetSecondsForStateFinishTime(SaleState, now) * 1000));
        }
    }

    private void UpdateShopKeeperAct()
    {
        // A new state cuts short whatever the shopkeeper was doing, including the walk to the
        // sign, and puts them straight on their place.
        _shopKeeper.ClearProcess();
        _shopKeeper.Place = (SaleState.IsSelling() || SaleState == FleaMarketSaleState.WaitCustomer ? _trSalePosition : _trClosedPosition).AnchoredPosition;
        _shopKeeper.LookRight();
        _shopKeeper.PlayAnimation(SaleState switch
        {
            FleaMarketSaleState.Empty => ActType.Drowse,
            FleaMarketSaleState.Closed => ActType.Exhausted,
            _ => ActType.Idle,
        });
    }

    /// <summary>To the sign, round with it, and back behind the counter.</summary>
    private void OpenStall()
    {
        const float Reach = 0.1f;
        const float Turn = 0.5f;
        // Hangs the sign as closed first, so that there is something to turn; TurnSign then leaves
        // it open.
        _actionTemplate.ShowSign(false);
        _shopKeeper.AddWalkProcess(_trSaleSign.AnchoredPosition);
        _shopKeeper.AddWaitProcess(Reach, () => _actionTemplate.TurnSign(true));
        _shopKeeper.AddWaitProcess(Turn);
        _shopKeeper.AddWalkProcess(_trSalePosition.AnchoredPosition, _shopKeeper.LookRight);
    }
}
