using Game.Battle.Hud;
using Game.MetaTable;
using Game.Services.Assets;
using QvEngine.Animation.Skeletons;
using QvMetaTable.Defines;

namespace Game.Tests.Views;

public sealed class PortraitTests(PackagedTables packaged) : FreshEngine, IClassFixture<PackagedTables>
{
    private readonly MetaTableManager _tables = packaged.Manager;
    private readonly SortedSet<string> _missing = new(StringComparer.Ordinal);

    [Fact]
    public void Every_hero_costume_and_monster_has_its_portraits()
    {
        var atlas = AtlasService.Instance;
        atlas.Tables = _tables;
        atlas.LoadCommonAtlas();
        Assert.NotEmpty(_tables.UnitCostumeRepository.GetValues());
        foreach (var costume in _tables.UnitCostumeRepository.GetValues())
        {
            var unit = _tables.UnitRepository.Get(costume.UnitId)!;
            ExpectPortraits(unit.ResourceId, ResourceType.Illust, costume.CostumeType, unit.BirthGrade);
            Expect($"profile picture of costume {costume.Id}", atlas.GetUserThumbnail(ThumbnailType.Costume, costume.Id));
            Expect($"skill picture of costume {costume.Id}", UIUseSkillFx.PictureOf(unit.ResourceId, costume.CostumeType));
        }

        foreach (var unit in _tables.UnitRepository.GetValues()) Expect($"profile picture of unit {unit.Id}", atlas.GetUserThumbnail(ThumbnailType.Hero, unit.Id));
        foreach (var monster in _tables.MonsterRepository.GetValues()) ExpectPortraits(monster.ResourceId, monster.FieldResourceType, CostumeType.Normal, monster.BirthGrade);
        Assert.Equal("", string.Join('\n', _missing));
    }

    [Fact]
    public void Every_costume_and_monster_has_its_figure()
    {
        Assert.NotEmpty(_tables.UnitSpineViewRepository.GetValues());
        foreach (var view in _tables.UnitSpineViewRepository.GetValues()) ExpectFigure(view.Id);
        foreach (var monster in _tables.MonsterRepository.GetValues()) ExpectFigure(monster.SpineId);
        foreach (var costume in _tables.UnitCostumeRepository.GetValues())
        {
            ExpectFigure(costume.SDSpineId, costume.CostumeType);
            ExpectFigure(costume.IllustSpineId, costume.CostumeType);
        }

        Assert.Equal("", string.Join('\n', _missing));
    }

    private void ExpectPortraits(int id, ResourceType style, CostumeType costume, BirthGrade grade)
    {
        string who = $"{id} {style} {costume}";
        Expect($"medium {who}", AtlasService.Instance.GetUnitIcon(id, style, costume));
        Expect($"large {who}", AtlasService.Instance.GetUnitLargeIcon(id, style, costume));
        Expect($"thumbnail {who}", AtlasService.Instance.GetUnitThumbnail(id, style, costume));
        if (grade != BirthGrade.Star6) return;
        Expect($"wall of {id}", SpriteService.Instance.GetUnitInfoBg(id));
        Expect($"stage of {id}", SpriteService.Instance.GetUnitInfoCenterBg(id));
        Expect($"floor of {id}", SpriteService.Instance.GetUnitInfoFloor(id));
    }

    private void ExpectFigure(int viewId, CostumeType? worn = null)
    {
        var view = _tables.UnitSpineViewRepository.Get(viewId);
        Expect($"unit_spine_data {viewId}", view);
        if (view is null) return;
        string id = $"u{view.ResourceNum}_{view.UnitName?.Replace(" ", "", StringComparison.Ordinal)}";
        var costume = worn ?? view.CostumeType;
        string path = "Unit/" + $"{view.ClassType}/{id}/{view.IllustType}/{costume}/{id}_{view.IllustType}_{costume}".ToLowerInvariant() + "_SkeletonData";
        Expect(path, SkeletonData.Load(path) is { Page: not null } figure ? figure.Find("idle") : null);
    }

    private void Expect(string what, object? found)
    {
        if (found is null) _missing.Add(what);
    }
}
