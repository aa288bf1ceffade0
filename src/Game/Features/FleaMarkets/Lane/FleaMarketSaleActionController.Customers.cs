/*
 * Runs the customers of a sale. A routine brings in one at a time while the stall sells and the
 * queue has room, and GoToPlace gives each their steps; the head of the queue is served, after
 * which CheckNextCustomer sends them off and moves the others up. A figure goes from the queue to
 * the leaving list and then to the pool, from which GetRandomCustomer takes it again. Everything
 * after the first step runs through the callbacks of the queued processes, so clearing a
 * customer's processes also drops what was to follow.
 */
using System.Collections;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets.Lane;

/// <content>Who comes: along the lane, sometimes past the commission board, into the queue, to the counter, and on.</content>
public sealed partial class FleaMarketSaleActionController
{
    private const float TALK_TIME = 3;
    private const float TALK_WAIT_TIME = 1;
    private const int WAIT_MAX_COUNT = 4;
    private const int ThereAlready = 2;

    /// <summary>Stands behind the counter, and so never before it.</summary>
    private const string Keeper = "baker";

    [Bind] private FleaMarketNPCCustomer _customerObject;
    [Bind] private GameObject _transCustomerParent;
    [Bind] private Transform _trStartCustomerPosition;
    [Bind] private Transform _trEndCustomerPosition;
    [Bind] private Transform _trCommissionBoardPosition;
    /// <summary>
    /// Indexed by place in the queue, with 0 at the counter, so it needs at least WAIT_MAX_COUNT
    /// entries.
    /// </summary>
    [Bind] private Transform[] _waitPositions = [];

    /// <summary>
    /// In order of service: the index is the place. Whoever is removed here must go to another
    /// list, or the figure is lost to the pool.
    /// </summary>
    private readonly List<FleaMarketNPCCustomer> _currentCustomers = [];
    private readonly List<FleaMarketNPCCustomer> _returningCustomers = [];
    private readonly List<FleaMarketNPCCustomer> _poolCustomers = [];
    private double _nextBoardVisit;

    /// <summary>The queue, with whoever is served at its head.</summary>
    public IReadOnlyList<FleaMarketNPCCustomer> CurrentCustomers => _currentCustomers;

    private static int SecondsToBoardVisit => FleaMarketNPCShopKeeper.RandomSeconds(
        "Flea_Market_Customer_Visit_Commission_Second_Range_Min", "Flea_Market_Customer_Visit_Commission_Second_Range_Max");

    /// <summary>Whoever looks in on a sale that has been going on finds people there.</summary>
    private void WelcomeThoseWhoWait()
    {
        // They are set down on their places, so the walk in GoToPlace takes no step and the first
        // one is served at once. That walk plays no animation either, hence the idle one here.
        for (int i = 0; i < ThereAlready && GetRandomCustomer() is { } customer && customer != null; i++)
        {
            customer.Place = _waitPositions[i].AnchoredPosition;
            customer.PlayAnimation(FleaMarketNPCBase.ActType.Idle);
            _currentCustomers.Add(customer);
            GoToPlace(customer);
        }
    }

    private IEnumerator Co_CheckCurrentCustomersAndCreate()
    {
        _nextBoardVisit = Time.Now + SecondsToBoardVisit;
        float boardSeconds = 0;
        while (true)
        {
            // GetRandomCustomer comes last because it takes a figure out of the pool and shows it;
            // it may only be called when there is room.
            if (SaleState.IsSelling() && _currentCustomers.Count < WAIT_MAX_COUNT && GetRandomCustomer() is { } customer && customer != null)
            {
                customer.Place = _trStartCustomerPosition.AnchoredPosition;
                // Must come before GoToPlace, which looks up the customer's index in the queue.
                _currentCustomers.Add(customer);
                boardSeconds = Time.Now < _nextBoardVisit ? 0 : TALK_TIME;
                if (boardSeconds > 0)
                {
                    VisitBoard(customer);
                    // Nobody else arrives until the note is read, so there is one reader at the
                    // board at a time.
                    yield return Wait.Until(() => !customer.IsWaitClearProcess);
                    _nextBoardVisit = Time.Now + SecondsToBoardVisit;
                }
                else GoToPlace(customer);
            }

            int seconds = FleaMarketNPCShopKeeper.RandomSeconds("Flea_Market_Customer_Visit_Second_Range_Min", "Flea_Market_Customer_Visit_Second_Range_Max");
            // The reading counts towards the pause: with 8 seconds drawn and 3 spent on the note,
            // 5 are left.
            yield return Wait.Seconds(MathF.Max(0, seconds - boardSeconds));
        }
    }

    private void VisitBoard(FleaMarketNPCCustomer customer)
    {
        // Keeps CheckNextCustomer from clearing the visit when the queue moves up meanwhile. The
        // place is looked up only after the note, so it is the right one by then.
        customer.IsWaitClearProcess = true;
        customer.AddWalkProcess(_trCommissionBoardPosition.AnchoredPosition, customer.LookRight);
        customer.AddCommissionTalkProcess(Data.FleaMarketDataManager.GetCommissionChat(customer.CustomerMetaId), TALK_TIME, () =>
        {
            customer.IsWaitClearProcess = false;
            GoToPlace(customer);
        });
    }

    /// <summary>To the place in the queue. The first one is served there.</summary>
    private void GoToPlace(FleaMarketNPCCustomer customer)
    {
        int place = _currentCustomers.IndexOf(customer);
        customer.AddWalkProcess(_waitPositions[place].AnchoredPosition, place == 0 ? _shopKeeper.PlayTalkAnimation : customer.LookLeft);
        if (place > 0) return;
        customer.AddTalkProcess(DataManager.FleaMarket.GetRandomCustomerScript(customer.CustomerMetaId), TALK_TIME);
        // The head talks for 3 seconds and waits 1 more, and only then does the queue move. This
        // is the step that keeps it going.
        customer.AddWaitProcess(TALK_WAIT_TIME, CheckNextCustomer);
    }

    /// <summary>The first one leaves, all others move up. Who still reads the board finds the place later.</summary>
    private void CheckNextCustomer()
    {
        _shopKeeper.ResetTalkAnimation();
        var served = _currentCustomers[0];
        // Removed before the others are sent on, so that their indexes already are their new
        // places: who was at 1 is now at 0 and gets served.
        _currentCustomers.RemoveAt(0);
        _returningCustomers.Add(served);
        served.AddWalkProcess(_trEndCustomerPosition.AnchoredPosition, () =>
        {
            _returningCustomers.Remove(served);
            ReturnCustomer(served);
        });
        foreach (var customer in _currentCustomers)
        {
            if (customer.IsWaitClearProcess) continue;
            // Drops the walk to the old place; the new one starts from wherever the customer
            // stands.
            customer.ClearProcess();
            GoToPlace(customer);
        }
    }

    /// <summary>Somebody who is not on the lane yet; when all are, one of them comes twice. Figures are kept for the next time.</summary>
    private FleaMarketNPCCustomer? GetRandomCustomer()
    {
        List<FleaMarketCustomerData> visitors = [.. DataManager.FleaMarket.GetCustomerDatas().Where(static visitor => visitor.ResourceName != Keeper)];
        if (visitors.Count == 0) return null;
        var absent = visitors.FindAll(visitor => !_currentCustomers.Concat(_returningCustomers).Any(present => present.CustomerMetaId == visitor.Id));
        if (absent.Count > 0) visitors = absent;
        var row = visitors[Chance.Range(0, visitors.Count)];

        // A pooled figure keeps its skeleton, so it is reused only for the same customer id.
        // Otherwise the template is copied and dressed.
        int known = _poolCustomers.FindIndex(idle => idle.CustomerMetaId == row.Id);
        var customer = known < 0 ? _customerObject.Copy(_transCustomerParent) : _poolCustomers[known];
        if (known < 0) customer.SetSkeletonData(row);
        else _poolCustomers.RemoveAt(known);
        customer.GameObject.MoveToFront();
        customer.GameObject.SetActive(true);
        customer.Initialize();
        return customer;
    }

    /// <summary>
    /// Leaves the queue and the leaving list as they are; the caller takes the customer out.
    /// ResetCustomers relies on this, as it calls it while going through both lists.
    /// </summary>
    private void ReturnCustomer(FleaMarketNPCCustomer customer)
    {
        customer.ClearProcess();
        customer.GameObject.SetActive(false);
        _poolCustomers.Add(customer);
    }

    private void ResetCustomers()
    {
        _returningCustomers.ForEach(ReturnCustomer);
        _currentCustomers.ForEach(ReturnCustomer);
        _returningCustomers.Clear();
        _currentCustomers.Clear();
    }
}
