using Game.MetaTable;
using Game.Services.Assets;
using Game.Tests.Ui;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Tests.Services;

public sealed class FigureTests : InterfaceTest
{
    private readonly SkeletonGraphic _graphic = new GameObject("Figure").Add<SkeletonGraphic>();

    private static MetaTableManager Tables => Game.MetaTableManager;

    [Fact]
    public void Everybody_in_the_tables_has_a_figure()
    {
        foreach (var unit in Tables.UnitRepository.GetValues())
            foreach (var type in new[] { ResourceType.SD, ResourceType.Illust })
                Assert.True(GameUtils.SetUnitSpine(_graphic, unit.Id, type) != null, $"{type} of {unit.Id}");
        foreach (var monster in Tables.MonsterRepository.GetValues()) Assert.True(GameUtils.SetMonsterSpine(_graphic, monster.Id) != null, $"Monster {monster.Id}");
        foreach (var helper in Tables.HelperRepository.GetValues()) Assert.True(GameUtils.SetSpineHelperId(_graphic, helper.Id, HelperSpineViewType.Info) != null, $"Helper {helper.Id}");
        foreach (var npc in Tables.NpcSpineViewRepository.GetValues())
        {
            GameUtils.SetNpcSpine(_graphic, npc.Id);
            Assert.True(_graphic.GameObject.ActiveSelf, $"Npc {npc.Id}");
        }

        Assert.Empty(Errors);
    }

    [Fact]
    public async Task A_figure_that_comes_late_does_not_replace_a_newer_one_and_a_missing_one_shows_nothing()
    {
        int[] units = [.. Tables.UnitRepository.GetValues().Select(static unit => unit.Id).Take(2)];
        var late = GameUtils.SetUnitSpineAsync(_graphic, units[0], 0, false, ResourceType.Illust);
        GameUtils.SetUnitSpine(_graphic, units[1], ResourceType.SD);
        var shown = _graphic.Data;
        Assert.NotNull(shown);
        while (!late.IsCompleted) FrameLoop.Step();
        Assert.Null(await late);
        Assert.Same(shown, _graphic.Data);

        Assert.Null(GameUtils.SetUnitSpine(_graphic, -1, ResourceType.SD));
        Assert.Null(_graphic.Data);
    }
}
