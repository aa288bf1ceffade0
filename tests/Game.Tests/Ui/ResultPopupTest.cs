using System.Numerics;
using Game.Battle.Results;
using Game.Ui.Popups;
using QvApiModels.Member;
using QvEngine.Drawing;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class ResultPopupTest : InterfaceTest
{
    [Fact]
    public void Whoever_has_reached_the_last_level_keeps_it_and_a_full_bar()
    {
        PopupExamples.All[PopupId.IngameResult](Popups);
        var last = Game.MetaTableManager.UserLevelRepository.GetValues().MaxBy(static row => row.UserLevel)!;
        var user = Game.DataManager.User.User = new User { Level = last.UserLevel, Exp = last.ExpAmount };
        float value = IngameResultPopup.GetUserLevelAndFillAmount(user);
        ((IngameResultPopup)Popups.GetTopPopup()!).SetUserExp(value, value, null);
        Step(2);
        var labels = new List<Text>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(labels);
        Assert.Contains($"Lv.{last.UserLevel}", labels.ConvertAll(static label => label.Value));
    }

    [Fact]
    public void No_tap_that_was_meant_for_the_board_gives_a_battle_up_that_can_go_on()
    {
        int givenUp = 0;
        Popups.OpenPopup(PopupId.IngameResult, popup =>
        {
            var result = (IngameResultPopup)popup;
            result.OnInitialize();
            result.SetFailView([]);
            result.AddRetryBtn(20, null);
            result.AddClose(() => givenUp++);
        });
        Step(2);
        var page = Popups.GetTopPopup()!;
        Tap(new Vector2(0, -600));
        page.OnClick_Escape();
        Assert.Equal(0, givenUp);
        Step(90);
        Tap(new Vector2(0, -600));
        Assert.Equal(0, givenUp);
        for (int i = 0; i < 5 && givenUp == 0; i++) page.OnClick_Escape();
        Assert.Equal(1, givenUp);
    }
}
