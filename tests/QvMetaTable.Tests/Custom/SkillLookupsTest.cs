using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Tests.Custom;

public class SkillLookupsTest
{
    private const string Texts = "Id,Eng\nhit,Hits for {V1} or {VP2}% ({TV})\nlink,then: {L1}\nburn,{ID} {TURN} turns: {V1} {VP2}%\nname,Burn\n"
        + "Unit_Tooltip_Skill_StatusEffect_Infinite_Turn,endless\nskill,A blow\nodd,{X}";

    [Fact]
    public async Task A_description_shows_the_numbers_of_the_row()
    {
        SkillLookups skills = await Load(
            ("skill_function_data",
                "Id,DescStringId,Value1,Value2,FunctionTimingValue,SE1ID,SE1V1,SE1V2,SE1Turn,SE2ID,SE2Turn,SE4ID,LinkFunctionSet\n"
                + "hit,hit,-250,0.125,-3,1,0.9,-0.3,-1,1,3,1,\nlink,link,,,,,,,,,,,set\nsilent,,,,,1,1,1,1,,,,\nodd,odd,,,,,,,,,,,"),
            ("function_set_data", "Id,Function2\nset,hit"),
            ("status_effect_data", "Id,FunctionDesc,StrName\n1,burn,name"));
        SkillFunctionCustomData hit = skills.SkillFunctionCustomRepository.Get("hit");
        hit.SetValue(0, 9);

        const string text = "Hits for 250 or 12.5% (3)\nBurn endless turns: 0.9 30.0%\nBurn 3 turns: 0 0.0%";
        Assert.Equal(text, hit.GetDesc());
        Assert.Equal($"then: {text}", skills.SkillFunctionCustomRepository.Get("link").GetDesc());
        Assert.Equal("Burn 1 turns: 1 100.0%", skills.SkillFunctionCustomRepository.Get("silent").GetDesc());
        Assert.Equal("UnExpected Desc Format : {X}", Assert.Throws<FormatException>(skills.SkillFunctionCustomRepository.Get("odd").GetDesc).Message);
        Assert.Equal((9, -250), (hit.Values[0], hit.Clone().Values[0]));
    }

    [Fact]
    public async Task Sets_that_lead_back_to_themselves_are_refused()
    {
        SkillLookups skills = await Load(
            ("skill_function_data", "Id,LinkFunctionSet\na,two\nb,one"), ("function_set_data", "Id,Function1\none,a\ntwo,b"));

        Exception error = Assert.Throws<InvalidDataException>(() => skills.FunctionSetCustomRepository.Get("one").SkillFunctions);
        Assert.Equal("function_set_data: one links back to itself.", error.Message);
    }

    [Theory]
    [InlineData(0, "FX/normal")]
    [InlineData(2, "FX/awaken")]
    [InlineData(3, "FX/second")]
    [InlineData(4, "FX/normal")]    // Costume_04 has no effect of its own
    [InlineData(9, "FX/normal")]
    public async Task An_effect_goes_with_the_costume(int costumeId, string path)
    {
        SkillLookups skills = await Load(
            ("unit_costume_data", "Id,CostumeType\n2,Awaken\n3,Costume_02\n4,Costume_04"),
            ("function_fx_data", "Id,Normal,Awaken,Costume2\nfx,normal,awaken,second"),
            ("status_effect_function_data", "Id,FxId,FunctionType,OptionFx1,OptionFx2\nburn,fx,HealNormal,one,two"));
        StatusEffectFunctionCustomData effect = skills.StatusEffectFunctionCustomRepository.Get("burn");
        SkillFunctionCustomData skill = effect.ToSkill([3, 4]);

        Assert.Equal((path, path, null), (effect.GetFxPath(costumeId), skill.GetFxPath(costumeId), skill.ToStatusEffect().GetFxPath(costumeId)));
        Assert.Equal(("FX/two", null), (skill.GetOpFxPath(1), skill.GetOpFxPath(2)));
        Assert.Equal([3, 4, 0, 0, 0], skill.Values);
        Assert.Throws<ArgumentOutOfRangeException>(() => skill.GetOpFxPath(3));
    }

    [Fact]
    public async Task Heroes_and_monsters_have_their_skills_by_level()
    {
        MetaTableService service = await SmallWorld.Load(
            ("string_data", Texts),
            ("unit_data", "Id,NormalCostumeId,ActiveSkill,Passive2,PassiveAwaken\n1,1,5,5,7"),
            ("unit_costume_data", "Id,UnitId,SDSpineId,CostumeType\n1,1,3,Normal"),
            ("unit_get_skill_data", "Id,ActiveSkillLv1Id,ActiveSkillLv2Id,PassiveSkillLv2Id\n5,1,2,7"),
            ("active_skill_data", "Id,StrName,StrDesc,FunctionSet\n1,name,skill,set\n2,name,skill,set"),
            ("passive_skill_data", "Id,StrName,FunctionSet\n7,skill,set"),
            ("function_set_data", "Id,Function1\nset,hit"),
            ("skill_function_data", "Id,DescStringId\nhit,name"),
            ("monster_data", "Id,ActiveNormal,Passive3\n1,1,7\n2,,"));
        var skills = new SkillLookups(service, new TextCustomRepository<StringData>(service.StringRepository) { LocalizeType = LocalizeType.ENG });
        UnitCustomData hero = new UnitCustomRepository(service, skills, new()).Get(1);
        var monsters = new MonsterCustomRepository(service.MonsterRepository, skills);

        Assert.Equal((1, 2, null), (hero.GetActiveSkillByLevel(1)!.Data.Id, hero.GetActiveSkillByLevel(2)!.Data.Id, hero.GetActiveSkillByLevel(3)));
        Assert.Equal((null, 7), (hero.GetPassiveSkillByLevel(0, 2), hero.GetPassiveSkillByLevel(1, 2)!.Data.Id));
        Assert.Null(hero.GetActiveSkillByLevel(10));
        Assert.Equal(("Burn", "A blow\n\nBurn"), hero.GetSkillInfoData(0, 1));
        Assert.Equal(("A blow", "Burn"), hero.GetSkillInfoData(3, 99));
        Assert.Equal(("", ""), hero.GetSkillInfoData(1, 1));
        Assert.Equal([PassiveSkillType.Awaken], monsters.Get(1).GetPassiveSkills.Keys);
        Assert.Null(monsters.Get(1).ManaSkill);
        Assert.Equal("active_skill_data: Can't Found Id : 0", Assert.Throws<KeyNotFoundException>(() => monsters.Get(2)).Message);
    }

    private static async Task<SkillLookups> Load(params (string Table, string Csv)[] tables)
    {
        MetaTableService service = await SmallWorld.Load([("string_data", Texts), .. tables]);
        return new SkillLookups(service, new TextCustomRepository<StringData>(service.StringRepository) { LocalizeType = LocalizeType.ENG });
    }
}
