/*
 * Checks the reports that NetworkUtil builds for a battle and the encryption that RSACryptoService
 * applies to a score. Decks are lists of unit ids, which the Owned lookup turns into inventory
 * entries, so a test controls which heroes exist. The encryption test makes a fresh key pair and
 * sends a text through both directions.
 */
using System.Security.Cryptography;
using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk.RsaAlgorithm;

namespace QvSdk.Tests;

/// <summary>What the client tells the server about battles and the mini-game.</summary>
public sealed class BattleReportTest
{
    [Fact]
    public void The_start_lists_the_deck_in_its_order_by_inventory_slot()
    {
        LogInit start = NetworkUtil.CreateLogInit([2, 1], 7, Owned, [30], 1234)!;
        Assert.Equal([(102L, 2), (101L, 1)], start.Heroes!.Select(hero => (hero.SlotId, hero.MetaId)));
        Assert.Equal((7, 30, 1234), (start.HelperId, start.Fates!.Single(), start.RequestAt));
        // Only the form of the trace id is checked: eight capital letters or digits.
        Assert.Matches("^[A-Z0-9]{8}$", start.LogTraceId);
    }

    [Fact]
    public void A_deck_with_a_strange_hero_is_refused()
    {
        // No deck at all is valid, while a single unit that the lookup does not know, here 9,
        // spoils the whole deck.
        Assert.True(NetworkUtil.CreateApiValidate(null, Owned));
        Assert.False(NetworkUtil.CreateApiValidate([1, 9], Owned));
        Assert.Null(NetworkUtil.CreateLogInit([1, 9], 0, Owned, null, 0));
    }

    [Fact]
    public void A_copy_stays_as_it_is_while_the_battle_goes_on()
    {
        var running = new LogUpdate { LogTraceId = "A1", Heroes = [new() { SkillLevels = [1, 2, 3], Prefix = "Own" }], Helper = new() };
        LogUpdate copy = NetworkUtil.Clone(running);
        // Changes inside the nested arrays would show through a shallow copy. Helper is created
        // without values, so its array must already exist with zeros.
        running.Heroes[0].SkillLevels![0] = 9;
        running.Helper.SinceBoostUse![0] = 9;
        Assert.Equal(("A1", "Own", 1, 0), (copy.LogTraceId, copy.Heroes![0].Prefix, copy.Heroes[0].SkillLevels![0], copy.Helper!.SinceBoostUse![0]));
    }

    [Fact]
    public void Only_the_server_can_read_a_sealed_score()
    {
        (string publicKey, string privateKey) = RSACryptoService.GenerateKey();
        string score = RSACryptoService.RSAEncrypt("1250.5", publicKey);
        Assert.Equal("1250.5", RSACryptoService.RSADecrypt(score, privateKey));
        // The same text must give another cipher text each time, so equal scores cannot be
        // recognised by comparing them.
        Assert.NotEqual(score, RSACryptoService.RSAEncrypt("1250.5", publicKey));
        Assert.ThrowsAny<CryptographicException>(() => RSACryptoService.RSADecrypt(score, publicKey));
        // Text that is not Base64 must also surface as a CryptographicException, so callers need
        // to catch one kind only.
        Assert.ThrowsAny<CryptographicException>(() => RSACryptoService.RSADecrypt("no Base64!", privateKey));
    }

    /// <summary>
    /// Units below 5 are owned, in slot 100 plus their id: unit 2 lies in slot 102.
    /// </summary>
    private static HeroInventoryUnit? Owned(int unitId) => unitId < 5 ? new HeroInventoryUnit { Id = 100 + unitId, UnitMetaId = unitId } : null;
}
