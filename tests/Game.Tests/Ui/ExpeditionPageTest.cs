using System.Globalization;
using Game.Features.Expeditions;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Expeditions;
using QvEngine.Audio;
using QvEngine.Drawing;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class ExpeditionPageTest : InterfaceTest
{
    [Fact]
    public void Whoever_skips_the_film_hears_no_more_of_its_fanfare()
    {
        PageExamples.All[PageId.Expedition](Game);
        Step(10);
        var page = (ExpeditionPage)Game.PageManager.CurrentPage!;
        var film = page.ShowExpeditionFx(true, Game.MetaTableManager.ExpeditionRepository.GetValues()[0].Id, []);
        Step(5);
        Assert.True(IsHeard());
        page.OnClick_Escape();
        Step(5);
        Assert.Equal((false, true), (IsHeard(), film.IsCompleted));

        static bool IsHeard()
        {
            var channels = new List<AudioSource>();
            Game.SoundManager.GameObject.GetAllInChildren(channels);
            return channels.Exists(static channel => channel.IsPlaying && channel.Clip?.Name == "UI_Efx_ExpeditionStart");
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(70)]
    [InlineData(105)]
    public void Whoever_skips_the_diary_reads_the_points_of_each_line(int frames)
    {
        PopupExamples.All[PopupId.ExpeditionDiary](Popups);
        Step(frames);
        Popups.GetTopPopup()!.OnClick_Escape();
        Step(60);
        var rows = new List<ExpeditionDiaryListItem>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(rows);
        rows.RemoveAll(static row => !row.GameObject.ActiveInHierarchy);
        Assert.True(rows.Count > 2);
        Assert.All(rows, static row =>
        {
            var texts = new List<Text>();
            row.GameObject.GetAllInChildren(texts);
            int points = ((ExpeditionDiaryListItem.ExpeditionDiaryListItemData)row.GetData()!).Data!.BonusPointValue;
            Assert.Contains(points.ToString("+0;-0", CultureInfo.InvariantCulture), texts.ConvertAll(static text => text.Value));
        });
    }
}
