using Game.Features.Heroes;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class InitializationHeroPageTest : InterfaceTest
{
    private const int ByClass = 4;

    [Fact]
    public void The_order_that_was_chosen_stays_while_one_looks_at_a_hero()
    {
        PageExamples.All[PageId.InitializationHero](Game);
        Step(10);
        var resets = ContentBase.OfScene<InitializationHeroContent>();
        var sort = Game.PageManager.CurrentPage!.GameObject.GetInChildren<UISortDropdown>()!;
        int[] before = Heroes();
        sort.SetListItemIndex(ByClass);
        int[] chosen = Heroes();
        Assert.NotEqual(before, chosen);

        var looking = resets.OnHeroDetailMove(resets.HeroListItemDatas[0]);
        Assert.True(SpinWait.SpinUntil(() => { Step(1); return looking.IsCompleted; }, TimeSpan.FromSeconds(20)));
        Assert.Equal(PageId.HeroDetail, Game.PageManager.CurrentPage!.GetId());
        Game.PageManager.CurrentPage.OnClick_Escape();
        Step(10);
        Assert.Equal(PageId.InitializationHero, Game.PageManager.CurrentPage!.GetId());
        Assert.Equal(ByClass, sort.SelectIndex);
        Assert.Equal(chosen, Heroes());

        int[] Heroes() => [.. resets.HeroListItemDatas.Select(static row => row.Unit.Id)];
    }
}
