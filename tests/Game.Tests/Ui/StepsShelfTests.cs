using Game.Features.Shops.Packages;
using QvEngine.Input;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class StepsShelfTests : InterfaceTest
{
    [Theory]
    [InlineData("Step 1", false)]
    [InlineData("Step 2", true)]
    [InlineData("Step 3", false)]
    public void Every_step_tells_what_is_in_it_and_only_the_next_one_can_be_bought(string step, bool canBuy)
    {
        PartExamples.All["ShelfSteps"](Game);
        Step(60);
        Tap(step);
        Step(30);
        Assert.IsType<PackageshopProductListPopup>(Popups.GetTopPopup());
        Assert.Equal(canBuy, ScreenSearch.Find("BuyPackage", out _) != null);
    }
}
