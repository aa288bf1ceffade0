using Game.Features.Helpers;
using Game.Features.Heroes;
using Game.Ui;
using QvEngine;

namespace Game.Tests.Ui;

public sealed class HelperDetailPageTest : InterfaceTest
{
    [Fact]
    public void The_key_to_the_whole_figure_leads_to_the_helper_who_is_shown_now()
    {
        var heroes = ContentBase.OfScene<HeroesContent>();
        heroes.SetHelperData();
        foreach (var helper in heroes.HelperDatas.Take(2))
        {
            // The page stays the same, its content does not.
            var content = new GameObject("Helpers", Stage.GameObject).Add<HelperDetailContent>();
            content.OnInitialize();
            content.SetHelperListItemData([helper.ListItemData]);
            content.OnStartContent();
            // Right after the last tap another one at the same place is passed over.
            Step(30);
            Tap("_btnIllust");
            Step(5);
            Assert.Same(helper.ListItemData, content.Get<DetailIllustContent>()!.CurHelperData);
            Game.PageManager.CurrentPage!.Close();
            Game.PageManager.CurrentPage!.Close();
        }
    }
}
