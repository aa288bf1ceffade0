using QvMetaTable;

namespace ContentBuilder.Tests.GameTables;

public sealed class Tmp(BuiltTables files) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Print()
    {
        var t = new MetaTableService(files);
        await t.LoadAsync(0);
        var e = new BattleEstimate(t);
        int[] s = [1018, 1019, 1014, 1021, 1005], g = [1006, 1007, 1004, 1003, 1005];
        var o = new List<string>();
        foreach (var r in t.CampaignRepository.GetValues().Cast<QvMetaTable.Tables.WaveStageData>().Concat(t.SkyIslandStageRepository.GetValues()))
        {
            var w = StageWaves.Of(t, r);
            o.Add($"{r.StageNum} L{r.WLvMax}/{r.WLvMin} st1 {F(s, 1, 0, w, r.WLvMin, r.WLvMax)} st {F(s, r.WLvMax, 0, w, r.WLvMin, r.WLvMax)} good {F(g, r.WLvMax, r.WLvMax / 25, w, r.WLvMin, r.WLvMax)} good-8 {F(g, Math.Max(1, r.WLvMax - 8), r.WLvMax / 25, w, r.WLvMin, r.WLvMax)}");
        }
        foreach (var r in t.TowerRepository.GetValues())
            o.Add($"T{r.StageNum} L{r.RecommendLevel}/{r.W1M1Lv} {F(g, r.RecommendLevel, r.RecommendLevel / 25, [StageWaves.Of(r)], r.W1M1Lv, r.W1M1Lv)}");
        File.WriteAllLines("/tmp/stages/bal.txt", o);
        string F(int[] team, int l, int p, int[][] w, int m, int sl)
        {
            var (turns, health) = e.Fight(team, l, p, w, m, sl);
            return $"{turns}t {health * 100:0}%";
        }
    }
}
