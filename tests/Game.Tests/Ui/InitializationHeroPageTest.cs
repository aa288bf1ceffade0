using Game.Features.Heroes;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class InitializationHeroPageTest : InterfaceTest
{
    private const int ByClass = 4;

    [Fact]
    public void The_order_and_the_place_in_the_list_stay_while_one_looks_at_a_hero()
    {
        PageExamples.All[PageId.InitializationHero](Game);
        Step(10);
        var resets = ContentBase.OfScene<InitializationHeroContent>();
        var sort = Game.PageManager.CurrentPage!.GameObject.GetInChildren<UISortDropdown>()!;
        int[] before = Heroes();
        sort.SetListItemIndex(ByClass);
        int[] chosen = Heroes();
        Assert.NotEqual(before, chosen);
        var list = Game.PageManager.CurrentPage.GameObject.GetInChildren<ListView>()!;
        list.StartWith(list.Count - 1);
        Step(1);
        float place = list.Offset.Y;
        Assert.NotEqual(0, place);

        var looking = resets.OnHeroDetailMove(resets.HeroListItemDatas[0]);
        Assert.True(SpinWait.SpinUntil(() => { Step(1); return looking.IsCompleted; }, Patience.Long));
        Assert.Equal(PageId.HeroDetail, Game.PageManager.CurrentPage!.GetId());
        Game.PageManager.CurrentPage.OnClick_Escape();
        Step(10);
        Assert.Equal(PageId.InitializationHero, Game.PageManager.CurrentPage!.GetId());
        Assert.Equal(ByClass, sort.SelectIndex);
        Assert.Equal(chosen, Heroes());
        Assert.Equal(place, list.Offset.Y);

        // The back key closes the list of orders first, and another order is read from its beginning.
        var orders = sort.GameObject.GetInChildren<DropDown>()!;
        orders.Open();
        Press(Key.Back);
        Assert.Equal((false, PageId.InitializationHero), (orders.IsOpen, Game.PageManager.CurrentPage.GetId()));
        sort.SetListItemIndex(0);
        Assert.Equal(0, list.Offset.Y);

        int[] Heroes() => [.. resets.HeroListItemDatas.Select(static row => row.Unit.Id)];
    }
}
