using Game.Features.FleaMarkets.Lane;
using Game.Tests.Ui;
using QvEngine;
using Showings.Interface;

namespace Game.Tests.FleaMarkets;

public sealed class SaleSceneTests : InterfaceTest
{
    /// <summary>Long enough for somebody to stop at the commission board.</summary>
    private const int Frames = 150 * 60;

    [Fact]
    public void Customers_queue_are_served_in_turn_and_some_read_the_board_first()
    {
        PartExamples.All["Market"](Game);
        var lane = Scenes.Find<FleaMarketSaleActionController>()!;
        var (served, longest, readers) = (0, 0, new HashSet<int>());
        FleaMarketNPCCustomer? first = null;
        for (int frame = 0; frame < Frames; frame++)
        {
            Step(1);
            var queue = lane.CurrentCustomers;
            longest = Math.Max(longest, queue.Count);
            foreach (var customer in queue)
                if (customer.IsWaitClearProcess) readers.Add(customer.CustomerMetaId);
            if (queue.Count == 0 || ReferenceEquals(queue[0], first)) continue;
            served++;
            first = queue[0];
        }

        Assert.InRange(served, 10, 40);
        Assert.InRange(longest, 2, 4);
        Assert.NotEmpty(readers);
        Assert.Empty(Errors);
    }
}
