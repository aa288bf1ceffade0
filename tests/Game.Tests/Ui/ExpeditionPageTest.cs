using Game.Features.Expeditions;
using Game.Ui.Pages;
using QvEngine.Audio;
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
}
