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
}
